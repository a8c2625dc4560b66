using Tovana.Contents.Social.SE401;
using Tovana.Contents.Social.SE401.Scripts;
using Tovana.Modules.Booths;
using Tovana.SchoolDebug.Robot;
using Tovana.Stock;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Where there is a camera the child sees itself beside the friend, and its face stays when it presses the button; else it goes on without that.</summary>
public sealed class BoothTests
{
    [Fact]
    public void TheChildSeesItself()
    {
        using var run = new LectureRun(new SE401Scene());
        using var here = run.Game.Enter();
        run.Game.Services.Set<IWebcamInput>(new SeenPicture(static _ => Picture.Draw("green", 640, 360, static p => p.Fill(Shape.Circle(600), Colors.Green)).ToTexture()));
        run.Open();
        new Robot(run.Game, PlayStyle.Right).PlayUntil(static () => Game.Current.Scenes.Find<MimicBooth>() is not null);
        run.Game.Pass(5);
        Assert.True(IsGreen());
        run.Game.Tap(run.Game.Scenes.Find<MimicBooth>()!.Button);
        run.Game.Pass(1.5f);
        Assert.True(IsGreen());
        Assert.Empty(run.Failures);

        bool IsGreen()
        {
            using var seen = run.Game.Screen.TakePicture(1080);
            // As they are written: a pixel's shares of red, green and blue are rounded.
            return $"{seen.GetPixel((seen.Width / 2) + 320, 600)}" == $"{Colors.Green}";
        }
    }

    [Theory]
    [InlineData(true), InlineData(false)]
    public void WithoutACameraOrLeaveToUseItNobodyIsAskedForAFace(bool maySee)
    {
        using var run = new LectureRun(new SE401Scene());
        using var here = run.Game.Enter();
        run.Host.MaySee = maySee;
        if (!maySee)
            run.Game.Services.Set<IWebcamInput>(new SeenPicture(static _ => new Texture(16, 9, new Pixel[16 * 9])));
        run.Open();
        new Robot(run.Game, PlayStyle.Right).PlayUntil(static () =>
        {
            Assert.Null(Game.Current.Scenes.Find<MimicBooth>());
            return Game.Current.Scenes.Find<IceStage>(Among.Active) is not null;
        });
        Assert.Empty(run.Failures);
    }
}
