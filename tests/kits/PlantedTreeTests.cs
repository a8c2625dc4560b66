/*
 * Plays an open world lecture of its own, with a tree and a tray of pears, and checks when a
 * dragged pear belongs to a tree. The constructor enters the game before the lecture opens,
 * because the helpers look things up through Game.Current. Drag works with world places, and
 * InTree gives these from places relative to the tree.
 */
using Tovana.Modules.Common.Plavo.OpenWorld;
using Tovana.SchoolDebug.Robot;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>A landscape with a tree, and pears to hang in it.</summary>
public sealed class PlantedTreeTests : IDisposable
{
    private const int Apples = 0, Pear = 1;

    private static readonly Vector2 s_crown = new(0, 280), s_beside = new(60, -40);

    private readonly LectureRun _run = new(new MM498Scene());
    private readonly Game.Scope _here;

    public PlantedTreeTests()
    {
        _here = _run.Game.Enter();
        _run.Open();
        Step(7);
    }

    /// <summary>
    /// Looked up at each use: the first test leaves the lecture and opens it again, and a tree or
    /// fruit kept from before would not be the one on the screen.
    /// </summary>
    private static PlantedTree Tree => Game.Current.Scenes.Find<PlantedTree>()!;

    private static HangingThing Fruit => Game.Current.Scenes.Find<HangingThing>()!;

    public void Dispose()
    {
        _here.Dispose();
        _run.Dispose();
        // Looked at last, so that failures while closing count too.
        Assert.Empty(_run.Failures);
    }

    [Fact]
    public void WhatIsLetGoInTheCrownBelongsToTheTree()
    {
        Drag(Game.Current.Scenes.Find<PlavoObjectSample>()!.Node.Position, InTree(s_crown));
        Assert.Same(Tree, Fruit.Tree);
        var place = Fruit.Node.LocalPosition;
        // It goes along with its tree, and comes back to it out of the sky.
        Drag(InTree(new(0, 60)), InTree(new(300, 60)));
        Assert.Equal(place, Fruit.Node.LocalPosition);
        // High in the sky there is neither tree nor ground, so the pear returns to the place where
        // it hung.
        Drag(Fruit.Node.Position, new(-600, 400, 0));
        Assert.Equal((Tree, place), (Fruit.Tree, Fruit.Node.LocalPosition));
        // A tap shakes the tree; a finger that trembles meanwhile doesn't pick the fruit.
        Drag(Fruit.Node.Position, Fruit.Node.Position + new Vector3(12, 0, 0));
        Assert.Same(Tree, Fruit.Tree);

        CommonUIManager.Instance.Click(CommonUIButtonType.ConfirmButton);
        Assert.True(_run.Game.StepUntil(static () => PopupManager.Instance.Popup is not null, 40));
        _run.GoHome();
        AppStart.Open(_run.Lecture.Code);
        Assert.True(_run.Game.StepUntil(static () => Game.Current.Scenes.Find<PlavoOpenWorldShareData>() is { currentStageData: not null }, 30));
        Step(7);
        // The pear hangs where it was, although the lecture was left and opened again in between.
        Assert.Equal((Tree, place), (Fruit.Tree, Fruit.Node.LocalPosition));

        // On the ground it lies by itself.
        Drag(Fruit.Node.Position, InTree(s_beside) + new Vector3(260, 0, 0));
        Assert.Null(Fruit.Tree);
        Assert.Empty(Tree.Hung);
    }

    [Fact]
    public void OfTwoTreesTheOneInFrontTakesIt()
    {
        // Added later at the very same place, this tree stands in front. InTree gives the same
        // point whichever of the two Tree finds.
        var front = PlantedTree.Add(Tree.Node.Parent!, Trees.Fruit, Apples, Tree.Node.LocalPosition.AsVector2());
        Drag(Game.Current.Scenes.Find<PlavoObjectSample>()!.Node.Position, InTree(s_crown));
        Assert.Same(front, Fruit.Tree);
    }

    private static Vector3 InTree(Vector2 place) => Tree.Node.ToWorld(new Vector3(place, 0));

    private void Drag(Vector3 from, Vector3 to)
    {
        var camera = Game.Current.Screen.MainCamera!;
        // The drag runs while Step plays the frames, which also leaves time for the pear to
        // settle.
        _run.Game.Input.Drag(camera.WorldToScreen(from), camera.WorldToScreen(to)).Forget();
        Step(1.5f);
    }

    private void Step(float seconds)
    {
        // One frame counts as a sixtieth of a second, so 1.5 seconds are about 90 frames.
        for (var time = 0f; time < seconds; time += 1 / 60f)
            _run.Game.Step();
    }

    private sealed class MM498Scene : OpenWorldScene
    {
        protected override void Build() => Build<Orchard, PlacedThing>(Backdrops.Meadow, 3000, -140, static stage =>
        {
            stage.characters.Add(PlantedTree.Add(stage.Node, Trees.Fruit, Apples, new(0, -200)));
            stage.AddTray(Colors.Cream, [[new(Pear, Pictures.Get("pear"), () => HangingThing.Add(stage.Node, Pictures.Get("pear"), Pear))]]);
        });
    }

    private sealed class Orchard : PlavoOpenWorldStage<PlacedThing>
    {
        protected override string Intro => PlavoOpenWorldSoundKey.kr_mm401_na2_02;

        protected override string[] Prompts { get; } = [PlavoOpenWorldSoundKey.kr_mm401_na2_01];
    }
}
