using R3;
using Tovana.Common.Script.Manager.SocialLectureDataCollector;

namespace Tovana.Kits.Tests;

/// <summary>Points of a face over the picture of a camera.</summary>
public sealed class FacePointsTests : GameTests
{
    private readonly Subject<string?> _faces = new();
    private readonly Node _canvas;

    public FacePointsTests()
    {
        _canvas = UiNodes.Canvas("canvas").Node;
        var display = new Node("display", _canvas).Add<UiRect>();
        display.Place(new(0.5f), size: new(320, 240));
        display.Node.Add<FaceRecognitionDataRenderer>(points => points.interpolatorType = EInterpolatorType.Normal).Register(_faces);
    }

    private Vector2[] Shown => [.. _canvas.Child("RenderingObject")!.Children.Where(static point => point.IsSwitchedOn).Select(static point => point.Rect!.AnchoredPosition)];

    protected override void OnEnd() => _faces.Dispose();

    [Fact]
    public void TheyLieOnThePictureFollowSoftlyAndGoWithTheFace()
    {
        See((100, 60));
        Assert.Equal([new(50, -30)], Shown);
        See((120, 60), (200, 100));
        Assert.Equal([new(55, -30), new(100, -50)], Shown);
        foreach (var nothing in new[] { "", null, "{" })
        {
            _faces.OnNext(nothing);
            Assert.Empty(Shown);
        }
    }

    [Theory]
    [InlineData("true", "Y", null, false)]
    [InlineData("false", "N", null, false)]
    [InlineData("false", "?", null, false)]
    [InlineData("false", "Y", null, true)]
    [InlineData("false", "None", "close", false)]
    public void NothingOfAChildIsCollectedUnlessItIsOldEnoughAndItsParentsAgree(string isYoung, string agreed, string? button, bool isAllowed)
    {
        End(GameMainManager.InitializeAndDefaultSetting());
        GameDataManager.Instance.SetUserInfo(new UserDataInfo { id = 5 });
        var host = Game.Services.Get<HostScript>();
        host.Answers[APIPath.GetUserIsUnder14AgePath()] = isYoung;
        host.Answers[APIPath.GetSocialLectureCollectAgreeStatus(5, "Dummy___")] = agreed;
        var question = new Node("consent").Add<ParentConfirmViewController>();
        var answer = CommonUtils.CheckCollectAgreeStatus(question, EAgreementCategory.VOICE);
        if (button is not null)
        {
            Assert.True(Game.StepUntil(() => question.Node.Find<Button>(Among.Active) is not null, 2));
            question.Node.FindAll<Button>(Among.Active).First(shown => shown.Node.Name == button).Click();
        }
        Assert.Equal(isAllowed, End(answer));
    }

    private void See(params (int X, int Y)[] points) => _faces.OnNext(Json.Write(new ImageAnalysisFaceData
    {
        imageBounds = new() { width = 640, height = 480 },
        faceLandmarks = [.. points.Select(static point => new ImageAnalysisFaceLandmarkData { x = point.X, y = point.Y })],
    }));
}
