using Tovana.Contents.Math.MM413;
using Tovana.Contents.Math.MM413.Scripts;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>What comes of a harvest, and how the garden is found at the next visit.</summary>
public sealed class HouseAndGardenTests : IDisposable
{
    private const int Tomato = 8, Daisy = 2;

    private readonly LectureRun _run = new(new MM413Scene());

    private static MM413_Stage Stage => Game.Current.Scenes.Find<MM413_Stage>()!;

    public void Dispose() => _run.Dispose();

    [Fact]
    public void WhatIsEatenIsGoneAndTheRestIsKept()
    {
        _run.Open();
        using var here = _run.Game.Enter();
        var (stage, garden) = (Stage, Stage.garden);
        stage.outsideMap.IsSwitchedOn = true;
        var (first, second) = (stage.defaultPlants[0], stage.defaultPlants[1]);
        garden[first.Ground].Plant!.Settle(stage.basket.Place);
        garden[second.Ground].Plant!.Settle(stage.outsideCharacters[0].place);
        garden[0].Sow(Tomato);
        Assert.True(_run.Game.StepUntil(static () => SoundLoader.IsSaying(MM413_SoundKey.kr_mm413_na_04_b), 2));
        garden[7].Sow(Daisy);
        _run.Game.Pass(1);
        Assert.Equal((null, null), (garden[first.Ground].Plant, garden[second.Ground].Plant));

        // A grown plant moves on to another bed; one that is still small stays small.
        garden[0].Plant!.GrowUp(MM413_Plant.MaxGrowth);
        garden[0].Plant!.Settle(garden[4].Place);
        _run.Game.Pass(1);
        // The child closes the window in the middle of it, or says that it is done.
        using (_run.BeginAnew())
            AssertIsKept();
        Assert.True(_run.Game.StepUntil(static () => CommonUIManager.Instance.ShownButtons.Contains(CommonUIButtonType.ConfirmButton), 30));
        CommonUIManager.Instance.Click(CommonUIButtonType.ConfirmButton);
        _run.Game.Pass(12);
        _run.GoHome();
        _run.OpenAgain();
        AssertIsKept();
        // Whoever has a garden knows that plants need water.
        Stage.garden[0].Sow(Tomato);
        Assert.False(SoundLoader.IsSaying(MM413_SoundKey.kr_mm413_na_04_b));
        Assert.Empty(_run.Failures);

        void AssertIsKept()
        {
            var found = Stage.garden.Index().Where(static ground => ground.Item.Plant is not null).Select(static ground => (ground.Index, ground.Item.Plant!.PlantType, ground.Item.Plant.IsGrowComplete));
            Assert.Equal([(4, Tomato, true), (7, Daisy, false)], found);
            Assert.Equal(first.Type, Assert.IsType<MM413_Plant>(Assert.Single(Stage.basket.Place.Pieces)).PlantType);
        }
    }

    [Fact]
    public void WhatFallsOutOfAFullBasketCanBeGivenAway()
    {
        _run.Open();
        using var here = _run.Game.Enter();
        var stage = Stage;
        stage.outsideMap.IsSwitchedOn = true;
        for (var i = 0; i < 7; i++)
        {
            stage.garden[0].Sow(Tomato);
            stage.garden[0].Plant!.GrowUp(MM413_Plant.MaxGrowth);
            stage.garden[0].Plant!.Settle(stage.basket.Place);
            _run.Game.Pass(1);
        }
        Assert.Equal(6, stage.basket.Place.Pieces.Count);
        var fallen = Assert.Single(stage.outsideMap.FindAll<MM413_Plant>(), static plant => plant is { Ground: null, Place: null });
        Assert.True(fallen.IsLoose);
        fallen.Settle(stage.outsideCharacters[0].place);
        _run.Game.Pass(1);
        Assert.False(fallen.IsAlive);
        Assert.Empty(_run.Failures);
    }
}
