#include "kiru/surface/vertexweights.h"

#include <gtest/gtest.h>

using namespace Kiru;
using Geometry::Vertex;
using Math::Vector;

TEST(VertexWeights, MovesTheVerticesAroundAControlPoint)
{
    std::vector<Vertex> vertices{Vertex({2.5f, 0, 0}), Vertex({10, 0, 0}), Vertex({0, 0, 0})};
    vertices[1].vDrawOffset = {9, 9, 9};
    Geometry::VertexWeights weights;
    weights.Build(vertices, {{11, {{0, 0, 0}, 10}}, {12, {{2.5f, 0, 4}, 8}}});
    EXPECT_TRUE(weights.Apply(vertices, {{11, {1, 0, 0}}, {99, {5, 5, 5}}}));
    EXPECT_EQ(vertices[0].vDrawOffset, Vector(0.75f, 0, 0));
    EXPECT_EQ(vertices[1].vDrawOffset, Vector());
    EXPECT_EQ(vertices[2].vDrawOffset, Vector(1, 0, 0));

    // Both teeth pull.
    EXPECT_TRUE(weights.Apply(vertices, {{11, {1, 0, 0}}, {12, {0, 2, 0}}}));
    EXPECT_EQ(vertices[0].vDrawOffset, Vector(0.75f, 1, 0));

    // Built once, until they are cleared.
    weights.Build(vertices, {});
    EXPECT_TRUE(weights.Apply(vertices, {{11, {1, 0, 0}}}));
    EXPECT_EQ(vertices[0].vDrawOffset, Vector(0.75f, 0, 0));
    weights.Clear();
    EXPECT_TRUE(weights.Apply(vertices, {{11, {1, 0, 0}}}));
    EXPECT_EQ(vertices[0].vDrawOffset, Vector());
}

TEST(VertexWeights, RefuseAnotherMesh)
{
    std::vector<Vertex> vertices(3);
    Geometry::VertexWeights weights;
    weights.Build(vertices, {{1, {{0, 0, 0}, 10}}});
    vertices.emplace_back();
    EXPECT_FALSE(weights.Apply(vertices, {{1, {1, 0, 0}}}));
    EXPECT_EQ(vertices[0].vDrawOffset, Vector());
}
