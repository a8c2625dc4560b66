using Tovana.SchoolDebug.Looks;

namespace Tovana.App.Tests.Robots;

/// <summary>More than three flashes a second on a large part of the screen can bring on a seizure. "./look flashes" watches all lectures.</summary>
public sealed class FlashTests : RunningApp
{
    private const float Quick = 5, Calm = 2.5f;

    private readonly HashSet<string> _found = [];
    private readonly FlashMeter _meter;

    public FlashTests()
    {
        _meter = new FlashMeter(Game);
        _meter.Found += (_, what) => _found.Add(what);
        new Node("camera").Add<Camera>(static camera => camera.Background = Color.White);
    }

    [Theory]
    [InlineData(1920, Quick, 0x000000, 0xFFFFFF, true)]
    [InlineData(1920, Calm, 0x000000, 0xFFFFFF, false)]
    [InlineData(400, Quick, 0x000000, 0xFFFFFF, false)]
    [InlineData(1920, Quick, 0xF4F4F4, 0xFFFFFF, false)]
    [InlineData(1920, Quick, 0xD00000, 0x600000, true)]
    public void OnlyWhatIsLargeQuickAndStrongCountsAsFlashing(float width, float aSecond, uint one, uint other, bool isFound)
    {
        var sheet = new Node("sheet").Add<SpriteRenderer>(sprite => sprite.Sprite = new(Picture.Draw("sheet", width, 1080, p => p.Fill(Shape.Box(new(-width / 2, -540, width, 1080)), Color.White))));
        for (var i = 0; i < 240; i++)
        {
            sheet.Color = Color.Rgb(i / 60f * aSecond % 1 < 0.5f ? one : other);
            Game.Step();
        }
        Assert.Equal(isFound, _found.Count > 0);
    }

    [Theory]
    [InlineData(0.5f, 0, true)]
    [InlineData(0.5f, 30, true)]
    [InlineData(0.5f, 45, true)]
    [InlineData(0.5f, 90, true)]
    [InlineData(0.05f, 0, false)]
    public void OnlyStripesThatStandOutCount(float darker, float turn, bool isFound)
    {
        new Node("wall").Picture(Picture.Draw("stripes", 2400, 2400, p =>
        {
            for (var x = -1200; x < 1200; x += 80)
                p.Fill(Shape.Box(new(x, -1200, 40, 2400)), Color.White.Darker(darker));
        }), Vector2.Zero).Node.LocalAngles = new(0, 0, turn);
        Step(3);
        Assert.Equal(isFound, _found.Count > 0);
    }

    [Fact]
    public void ACurtainOpensAndClosesWithoutAFlash()
    {
        var curtain = new Node("stage").StageCurtain();
        for (var i = 0; i < 3; i++)
        {
            End(curtain.Open());
            End(curtain.Close());
        }
        Assert.Empty(_found);
    }

    /// <summary>One hand on the way out, the other on the button that goes on.</summary>
    [Theory]
    [InlineData(4)]
    [InlineData(8)]
    [InlineData(12)]
    public void HoweverWildlyOneTouchesTheQuestionDoesNotFlash(int touchesASecond)
    {
        for (var i = 0; i < 5 * touchesASecond; i++)
        {
            if (PopupManager.Instance.Alert is null)
                PopupManager.Instance.ShowAlert(new AlertOption());
            else
                Game.Input.Tap(PlaceOf("play")).Forget();
            Step(1f / touchesASecond);
        }
        Assert.Empty(_found);
    }

    /// <summary>Without a login the heart asks for one: one hand on it, the other on the way back.</summary>
    [Fact]
    public void NeitherDoesTheQuestionForALogin()
    {
        const int Seconds = 5, TouchesASecond = 8;
        GameDataManager.Instance.SetUserInfo((UserDataInfo?)null);
        PopupManager.Instance.ShowPopup(new NextSceneSelectionPopupOption(new LectureDataInfo { courseCode = "MT101" }, new LectureDataInfo { courseCode = "MT102" }));
        Step(4);
        for (var i = 0; i < Seconds * TouchesASecond; i++)
        {
            Game.Input.Tap(PlaceOf(Find("back") is null ? "heart" : "back")).Forget();
            Step(1f / TouchesASecond);
        }
        Assert.Empty(_found);
    }
}
