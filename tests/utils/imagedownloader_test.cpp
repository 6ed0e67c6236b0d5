#include "kiru/utils/network/imagedownloader.h"
#include "tests/support/localserver.h"

#include <QBuffer>
#include <QImage>
#include <QTest>
#include <gtest/gtest.h>

namespace
{

TEST(ImageDownloaderTest, LoadsImagesOfTrustedServersOnly)
{
    QBuffer png;
    QImage(7, 5, QImage::Format_RGB32).save(&png, "PNG");
    const Identity identity;
    HttpServer plain, untrusted(&identity);
    plain.bodies = {{"/image", png.data()}, {"/text", "no image"}};
    untrusted.bodies = {{"/image", png.data()}};

    struct Case {
        QUrl url;
        bool bLoaded;
    };
    for (const Case& one : {Case{plain.Url("/image"), true}, Case{plain.Url("/text"), false},
                            Case{plain.Url("/missing"), false}, Case{untrusted.Url("/image"), false}}) {
        QImage image;
        Kiru::Utils::ImageDownloader downloader(&image);
        downloader.Download(one.url);
        EXPECT_TRUE(QTest::qWaitFor([&] { return downloader.IsDone(); }, 30000));
        EXPECT_EQ(downloader.IsLoaded(), one.bLoaded) << one.url.toString().toStdString();
        EXPECT_EQ(image.size(), one.bLoaded ? QSize(7, 5) : QSize(0, 0));
    }
}

} // namespace
