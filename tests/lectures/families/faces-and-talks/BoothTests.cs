using Tovana.Contents.Social.SE401;
using Tovana.Modules.Booths;
using Tovana.SchoolDebug.Robot;
using Tovana.Stock;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Where there is a camera the child sees itself beside the friend, and its face stays when it presses the button; else somebody else makes the face, too.</summary>
public sealed class BoothTests
{
    [Theory]
    [InlineData(true), InlineData(false)]
    public void TheChildSeesItselfWhereThereIsACamera(bool hasCamera)
    {
        using var run = new LectureRun(new SE401Scene());
        using var here = run.Game.Enter();
        if (hasCamera)
            run.Game.Services.Set<IWebcamInput>(new SeenPicture(static _ => Picture.Draw("green", 640, 360, static p => p.Fill(Shape.Circle(600), Colors.Green)).ToTexture()));
        run.Open();
        new Robot(run.Game, PlayStyle.Right).PlayUntil(static () => Game.Current.Scenes.Find<MimicBooth>() is not null);
        run.Game.Pass(5);
        Assert.Equal(hasCamera, IsGreen());
        run.Game.Tap(run.Game.Scenes.Find<MimicBooth>()!.Button);
        run.Game.Pass(1.5f);
        Assert.Equal(hasCamera, IsGreen());
        Assert.Empty(run.Failures);

        bool IsGreen()
        {
            using var seen = run.Game.Screen.TakePicture(1080);
            // As they are written: a pixel's shares of red, green and blue are rounded.
            return $"{seen.GetPixel((seen.Width / 2) + 320, 600)}" == $"{Colors.Green}";
        }
    }
}
