/*
 * Checks how the points of the gum follow teeth that are moved. Build takes the mesh and a control
 * point for each tooth number; Apply takes a matrix for each tooth that moves and writes the
 * result to vDrawOffset, which the tests add to ptPosition to get the new place. Apply replaces
 * earlier offsets instead of adding to them, so it can be called repeatedly on one mesh. The
 * weights last until Clear, and a mesh with another number of vertices is refused.
 */
#include "kiru/math/transforms.h"
#include "kiru/surface/vertexweights.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <cmath>
#include <functional>
#include <map>
#include <ranges>
#include <tuple>
#include <utility>

using namespace Kiru;
using Geometry::Vertex;
using Math::Translation;
using Math::Vector;

TEST(VertexWeights, TakeTheNeckAlongAndLeaveTheRestBehind)
{
    std::vector<Vertex> vertices{Vertex({7, 0, 0}), Vertex({10, 0, 0}), Vertex({3.9f, 0, 0})};
    // An old offset on a point out of reach, which Apply has to set to 0.
    vertices[1].vDrawOffset = {9, 9, 9};
    Geometry::VertexWeights weights;
    weights.Build(vertices, {{11, {{0, 0, 0}, 10}}});
    // The point at 3.9 goes along fully, the one at 7 by half and the one at 10 not at all. Build
    // was given no tooth 99, so its matrix must have no effect.
    EXPECT_TRUE(weights.Apply(vertices, {{11, Translation({1, 0, 0})}, {99, Translation({5, 5, 5})}}));
    EXPECT_TRUE(vertices[0].vDrawOffset.IsNear({0.5f, 0, 0}, 1e-5));
    EXPECT_EQ(vertices[1].vDrawOffset, Vector());
    EXPECT_TRUE(vertices[2].vDrawOffset.IsNear({1, 0, 0}, 1e-5));

    // A tooth that tips presses down what is behind it.
    Math::Matrix tipped;
    tipped.RotateY(30);
    EXPECT_TRUE(weights.Apply(vertices, {{11, tipped}}));
    EXPECT_TRUE(
        (vertices[2].ptPosition + vertices[2].vDrawOffset).IsNear(vertices[2].ptPosition * tipped, 1e-5));
    // The turn alone would take this point down by 7 * sin 30° = 3.5, and its weight leaves half
    // of that.
    EXPECT_NEAR(vertices[0].vDrawOffset.z, -0.5 * 7 * 0.5, 1e-5);

    // Built once, until they are cleared.
    weights.Build(vertices, {});
    EXPECT_TRUE(weights.Apply(vertices, {{11, Translation({2, 0, 0})}}));
    EXPECT_TRUE(vertices[0].vDrawOffset.IsNear({1, 0, 0}, 1e-5));
    weights.Clear();
    // Without weights Apply still succeeds, and it puts the offsets back to 0.
    EXPECT_TRUE(weights.Apply(vertices, {{11, Translation({1, 0, 0})}}));
    EXPECT_EQ(vertices[0].vDrawOffset, Vector());
}

TEST(VertexWeights, NeighboursKeepTheirOwnGum)
{
    // Two teeth 8 mm apart: at the neck of either, and midway.
    std::vector<Vertex> vertices{Vertex({3, 0, 0}), Vertex({5, 0, 0}), Vertex({4, 0, 3})};
    Geometry::VertexWeights weights;
    weights.Build(vertices, {{11, {{0, 0, 0}, 8}}, {21, {{8, 0, 0}, 8}}});
    EXPECT_TRUE(weights.Apply(vertices, {{11, Translation({0, 0, 2})}}));
    EXPECT_TRUE(vertices[0].vDrawOffset.IsNear({0, 0, 2}, 1e-2));
    EXPECT_TRUE(vertices[1].vDrawOffset.IsNear({0, 0, 0}, 1e-2));
    // The third point is 5 from either neck, 4 across and 3 up, so both teeth have the same share
    // in it and together move it twice as far.
    const float fMidway = vertices[2].vDrawOffset.z;
    EXPECT_GT(fMidway, 0.5f);

    // Both together take it no farther than they go.
    EXPECT_TRUE(weights.Apply(vertices, {{11, Translation({0, 0, 2})}, {21, Translation({0, 0, 2})}}));
    EXPECT_NEAR(vertices[2].vDrawOffset.z, 2 * fMidway, 1e-5);
    EXPECT_LE(vertices[2].vDrawOffset.z, 2);
}

TEST(VertexWeights, WhatLiesAheadOfAToothThatGoesFarIsPushedAlong)
{
    std::vector<Vertex> vertices;
    for (int i = 0; i < 40; ++i)
        vertices.emplace_back(Math::Point(0.5f * static_cast<float>(i), 0, 0));
    Geometry::VertexWeights weights;
    weights.Build(vertices, {{13, {{0, 0, 0}, 8}}});
    // The turn about the x axis leaves points on that axis in place, so they see a plain shift by
    // 7.
    Math::Matrix movement = Translation({7, 0, 0});
    movement.RotateX(20);
    EXPECT_TRUE(weights.Apply(vertices, {{13, movement}}));
    EXPECT_TRUE(vertices[6].vDrawOffset.IsNear({7, 0, 0}, 1e-4));
    EXPECT_EQ(vertices.back().vDrawOffset, Vector());
    const auto getPlace = [](const Vertex& vertex) { return vertex.ptPosition.x + vertex.vDrawOffset.x; };
    // With less_equal equal places are refused too, so points that are pushed onto one spot fail
    // like points that have changed their order.
    EXPECT_TRUE(std::ranges::is_sorted(vertices, std::less_equal(), getPlace)) << "it was passed over";
}

TEST(VertexWeights, ARidgeThatAToothEntersDoesNotCoverItsCrown)
{
    constexpr float HalfTooth = 2.5f, Ridge = 2, LongestOfGum = 7.5f;
    // The ridge may pass for a crown that nobody has cut out, but no tooth goes through another one.
    for (const auto& [fUp, bLikeCrown, fWay] :
         {std::tuple(1.0f, false, 7.0f), {-1.0f, false, 7.0f}, {-1.0f, true, 7.0f}, {1.0f, false, 11.0f}}) {
        Geometry::VertexWeights::ControlPoint neck{{0, 0, 0}, 8, {}, {0, 0, fUp}};
        for (int i = 0; i < 36; ++i) {
            const float fTurn = 0.1745f * static_cast<float>(i);
            neck.margin.emplace_back(HalfTooth * std::cos(fTurn), HalfTooth * std::sin(fTurn), 0);
        }
        // With a papilla of its own behind it.
        std::vector<Vertex> vertices{Vertex({-HalfTooth, 0, fUp})};
        for (int i = 0; i < 80; ++i)
            vertices.emplace_back(Math::Point(6 + 0.2f * static_cast<float>(i), 0, Ridge * fUp));
        Geometry::VertexWeights weights;
        std::map<uint32_t, Geometry::VertexWeights::ControlPoint> points{{13, neck}};
        if (bLikeCrown) {
            Geometry::VertexWeights::ControlPoint& ridge = points[1] = {vertices[1].ptPosition, 4};
            ridge.bInMesh = true;
            for (const Vertex& vertex : vertices | std::views::drop(1))
                ridge.body.push_back(vertex.ptPosition);
        }
        weights.Build(vertices, points);
        // The front of the crown comes to 1.9 + 2.5 = 4.4, still 1.6 short of the ridge, which
        // begins at 6.
        EXPECT_TRUE(weights.Apply(vertices, {{13, Translation({1.9f, 0, 0})}}));
        EXPECT_EQ(vertices[1].vDrawOffset.z, 0) << "far from the crown";

        // After 7 mm the crown stands from 4.5 to 9.5 and has entered the ridge. On the way of 11
        // its own gum follows by 7.5 only.
        EXPECT_TRUE(weights.Apply(vertices, {{13, Translation({fWay, 0, 0})}}));
        EXPECT_TRUE(vertices[0].vDrawOffset.IsNear({std::min(fWay, LongestOfGum), 0, 0}, 1e-4))
            << "the tooth has lost its own gum";
        int nBeside = 0;
        for (const Vertex& vertex : vertices | std::views::drop(1)) {
            const Math::Point p = vertex.ptPosition + vertex.vDrawOffset;
            // Within 1 mm of the crown the ridge, which is 2 high, has to be pressed below 0.6.
            // The count makes sure that there are such points, or the loop would prove nothing.
            if (const float fBeside = std::abs(p.x - fWay) - HalfTooth; fBeside > 0 && fBeside < 1) {
                ++nBeside;
                EXPECT_LT(p.z * fUp, 0.6f) << p.x;
            }
        }
        EXPECT_GT(nBeside, 0);
        EXPECT_EQ(vertices.back().vDrawOffset, Vector());
    }
}

TEST(VertexWeights, ARootThatIsBroughtOutOfTheArchStaysInTheGum)
{
    constexpr float RootRadius = 2, Depth = 6;
    Geometry::VertexWeights::ControlPoint neck{{0, 0, 0}, 7};
    for (int i = 0; i < 12; ++i) {
        for (float z = 0; z >= -Depth; --z) {
            const float fTurn = 0.5236f * static_cast<float>(i);
            neck.body.emplace_back(RootRadius * std::cos(fTurn), RootRadius * std::sin(fTurn), z);
        }
    }
    // Its rim, and a wall beside it, which the next tooth holds.
    std::vector<Vertex> vertices{Vertex({RootRadius, 0, 0})};
    for (float z = -1; z >= -Depth; --z)
        vertices.emplace_back(Math::Point(4, 0, z));
    Geometry::VertexWeights weights;
    weights.Build(vertices, {{35, neck}, {36, {{4, 6, 0}, 8}}});
    // The front of the root comes to 3.8 on the first way and to 6 on the others. The wall stands
    // at 4, so only the others have to push it, by more than 2.
    for (const Vector& way : {Vector(1.8f, 0, 1), Vector(4, 0, 1.4f), Vector(4, 0, 0)}) {
        EXPECT_TRUE(weights.Apply(vertices, {{35, Translation(way)}}));
        EXPECT_TRUE(vertices[0].vDrawOffset.IsNear(way, 0.02)) << "the tooth has lost its own gum";
        for (const Vertex& vertex : vertices | std::views::drop(1))
            EXPECT_GT(vertex.ptPosition.x + vertex.vDrawOffset.x, way.x + RootRadius) << vertex.ptPosition.z;
    }
}

TEST(VertexWeights, ACrownThatIsAPartOfTheMeshStaysAsItIs)
{
    Geometry::VertexWeights::ControlPoint moving{{0, 0, 0}, 10, {{5, 0, 0}}, {0, 0, 1}}, still{{10, 0, 3}, 5};
    still.bInMesh = true;
    std::vector<Vertex> vertices;
    for (float x = 6; x <= 14; ++x) {
        for (float z = 1; z <= 6; ++z) {
            still.body.emplace_back(x, 0, z);
            vertices.emplace_back(Math::Point(x, 0, z));
        }
    }
    vertices.emplace_back(Math::Point(3, 0, -1));
    Geometry::VertexWeights weights;
    weights.Build(vertices, {{16, moving}, {1, still}});
    // On the way of 2 the margin at x = 5 comes to 7, past the first points of the other crown at
    // 6, and even then that crown has to stay.
    for (const float fWay : {-1.0f, -5.0f, 2.0f}) {
        EXPECT_TRUE(weights.Apply(vertices, {{16, Translation({fWay, 0, 0})}}));
        // The last vertex is gum and has to move, or weights of 0 everywhere would pass.
        EXPECT_GT(std::abs(vertices.back().vDrawOffset.x), 0.5f);
        for (size_t i = 0; i + 1 < vertices.size(); ++i)
            EXPECT_LT(vertices[i].vDrawOffset.Length(), 0.01) << fWay << " " << vertices[i].ptPosition.x;
    }
}

TEST(VertexWeights, RefuseAnotherMesh)
{
    std::vector<Vertex> vertices(3);
    Geometry::VertexWeights weights;
    weights.Build(vertices, {{1, {{0, 0, 0}, 10}}});
    // The weights were built for three vertices, so with a fourth Apply has to fail and leave the
    // offsets alone.
    vertices.emplace_back();
    EXPECT_FALSE(weights.Apply(vertices, {{1, Translation({1, 0, 0})}}));
    EXPECT_EQ(vertices[0].vDrawOffset, Vector());
}
