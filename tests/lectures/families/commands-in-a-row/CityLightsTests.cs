using Tovana.Contents.Coding.C0665;
using Tovana.SchoolDebug.Robot;
using EPhase = Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint.PlavoCodingPaint_CodingStage.EPhase;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Light on buildings.</summary>
public sealed class CityLightsTests : IDisposable
{
    private readonly LectureRun _run = new(new C0665Scene());

    public void Dispose() => _run.Dispose();

    [Fact]
    public void WhoeverPaintsAgainStartsOver()
    {
        _run.Open();
        using var here = _run.Game.Enter();
        static C0665_CodingStage? Stage() => Game.Current.Scenes.Find<C0665_CodingStage>() is { Phase.CurrentValue: EPhase.Coding, Interact.CanInteract: true } stage ? stage : null;
        new Robot(_run.Game, PlayStyle.Right).PlayUntil(static () => Stage() is not null);
        var stage = Stage()!;
        var city = (C0665_CodingPhase)stage.phaseObjectDict[EPhase.Coding];
        var pattern = city.glowImage.Node.FindAll<SpriteRenderer>().Single(static light => light.Mode == SpriteMode.Tiled).Node.Parent!;
        foreach (var effect in stage.stageEffectDict.Values)
            effect.OnEffect();
        for (var i = 0; i < 5; i++)
        {
            city.ChangeSizeBuilding(0.15f);
            _run.Game.Pass(1.1f);
        }
        Assert.Equal(city.maxScale, pattern.LocalScale.X, 0.01f);
        Assert.Contains(city.Buildings, static building => building.lightObj.IsSwitchedOn);

        stage.GiveLoose(stage.answer);

        stage.ChangePhase(EPhase.Paint);
        stage.ChangePhase(EPhase.Coding);

        Assert.Equal(1, pattern.LocalScale.X, 0.01f);
        Assert.DoesNotContain(city.Buildings, static building => building.lightObj.IsSwitchedOn);
        Assert.Empty(stage.codingController.RootBlock.AllBlocks);
        Assert.Empty(_run.Failures);
    }
}
