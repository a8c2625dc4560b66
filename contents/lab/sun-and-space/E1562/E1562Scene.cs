namespace Tovana.Contents.Exp.E1562;

/// <summary>The sun burns on two frogs. The child builds them a sunshade, folds it before the wind can break it, and opens it again.</summary>
[SoundsOf(typeof(PartStage))]
public sealed class E1562Scene : MissionScene
{
    private const int Behind = 5, Shade = 20, Frog = 30, InFront = 40;
    private const float Ground = -350, MastX = -60, OutOfSight = 1150;

    private static readonly Color s_bimo = Color.Rgb(0x6EC1F2);

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        ShadeStory.SunBurns, ShadeStory.HoldsUpBothHands, ShadeStory.WhatIsShade, ShadeStory.WaitInTheSun, ShadeStory.ShareAnUmbrella, ShadeStory.WantALargeOne,
        ShadeStory.ThinkOfTheRoof, ShadeStory.WaitAtTheMast, ShadeStory.TearPaper, ShadeStory.BringCloth, ShadeStory.WindComes, ShadeStory.WhoFoldsItAtNight,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xF3DDA0), steps: 7);
        scene.Stage<E1562Stage1>(static stage =>
        {
            stage.records = 11;
            Backdrops.DryPond.AddTo(stage.Node);
            var front = stage.Node.OverFilm();
            stage.highFive = [FilmButton.HighFive(front, s_bimo, new(-340, 200), isOnLeft: true, isAbove: true), FilmButton.HighFive(front, s_bimo, new(340, 200), isAbove: true)];
            stage.highFiveEffect = front.Effect(Particles.Stars, order: 5);
            stage.select1 = FilmChoice.Add(stage.Node, new(Pictures.Get("umbrella"), Detour: ShadeStory.ShareAnUmbrella, MayBeTried: true), ShadePictures.Sunshade);
            stage.select2 = FilmChoice.Add(stage.Node, new(ShadePictures.Paper, Detour: ShadeStory.TearPaper, MayBeTried: true), ShadePictures.Cloth);
            foreach (var choice in new[] { stage.select1, stage.select2 })
                (choice.popsUp, choice.swells, choice.secondsToSee) = (true, 0, 0);
        });
        scene.Stage<E1562Game1>(PutUpSunshade);
        scene.Stage<E1562Game2>(TurnCrank);
        scene.Stage<FarewellStage>(static stage =>
        {
            stage.Node.Add<NextMark>();
            Backdrops.DryPond.At(Daytime.Evening).AddTo(stage.Node);
            var shade = stage.Node.Figure(Sunshade.Figure, new(0, -340), order: Behind);
            shade.HasNoShadow();
            Sunshade.PutCrankOn(shade);
            stage.films = [ShadeStory.WhoFoldsItAtNight];
            stage.LastWords(Cast.Bimo, Color.Rgb(0xFFE9B0), E1562_SoundKey.Bimo2, breath: 0.5f);
        });
    }

    private static void PutUpSunshade(E1562Game1 stage)
    {
        stage.Node.Add<NextMark>();
        Backdrops.DryPond.AddTo(stage.Node);
        stage.hero = stage.Node.Figure(Cast.Vezez, new(-575, Ground - 30), 1.05f, InFront);
        stage.bimo = stage.Node.Figure(Cast.Bimo, new(-405, Ground + 20), 0.9f, Behind);
        stage.dozo = stage.Node.Figure(Cast.Dozo, new(OutOfSight, Ground), 0.95f, Behind);
        stage.frogs = [stage.Node.Figure(Frogs.Little(FrogSkin.Damp), new(140, Ground - 60), 0.95f, Frog), stage.Node.Figure(Frogs.Grandmother(FrogSkin.Damp), new(320, Ground - 10), 0.95f, Frog - 1)];
        var place = stage.Node.Figure(Rigs.Prop(ShadePictures.Ground, ShadePictures.Ground.Size.Y), new(MastX, Ground - 40), order: Shade - 1);
        place.State.Clear(0);
        stage.sunshade = place.Node;
        var bench = Bench.Add(stage.Node, new(560, Ground - 60), new(270, 130), Colors.Wood, InFront);
        (Picture Look, Vector2 At, string Question)[] parts =
        [
            (Sunshade.MastAlone, new(0, (Sunshade.Height / 2) + 30), E1562_SoundKey.Vezez1),
            (Sunshade.RoofOf(ShadeShape.Leaf), new(0, Sunshade.Height + 16), E1562_SoundKey.Vezez2),
            (Sunshade.Crank, Sunshade.CrankAt, E1562_SoundKey.Vezez3),
        ];
        foreach (var (i, (look, at, question)) in parts.Index())
        {
            var part = PartPlace.On(place, "body", look, at, look.Size.Y, Shade + i);
            stage.Offer(new(part, question, ""), bench, 0, (look, null));
        }
        (stage.hi, stage.smile) = (E1562_SoundKey.Hello, E1562_SoundKey.Bimo1);
    }

    private static void TurnCrank(E1562Game2 stage)
    {
        stage.records = 6;
        stage.land = Backdrops.DryPond.AddTo(stage.Node).FadesInto(Daytime.Night);
        stage.clouds = new("clouds", stage.Node);
        stage.clouds.AddDarkClouds();
        stage.shelterAnimation = stage.Node.Figure(Sunshade.Figure, new(MastX - 80, Ground - 40), order: Shade);
        stage.frogs = [stage.Node.Figure(Frogs.Little(), new(MastX - 280, Ground - 60), 1.05f, Frog), stage.Node.Figure(Frogs.Grandmother(), new(MastX + 90, Ground - 60), 1.05f, Frog)];
        stage.bimo = stage.Node.Figure(Cast.Bimo, new(-585, Ground - 20), 1.05f, Behind);
        stage.smallHandle = Sunshade.PutCrankOn(stage.shelterAnimation);
        // What was wound in is wound out again.
        stage.handles = [Crank(stage.Node, way: 1), Crank(stage.Node, way: -1)];
        stage.leaves = stage.Node.Effect(Particles.Leaves with { Direction = 184, Speed = (700, 1100), Area = new(0, 900), Life = 3.4f, RunsAhead = 0, Rate = 7 }, at: new(1250, 0), order: InFront);
        stage.clearEffect = stage.Node.Effect(Particles.Clear);
    }

    private static TurnInput Crank(Node parent, int way)
    {
        var ring = parent.TurnRing(new(480, -150), 165, Colors.Orange, InFront, onlyWay: way);
        (ring.goal, ring.sound) = (E1562Game2.Turns * 360, "");
        ring.Node.Picture(ShadePictures.CrankArm, default, ShadePictures.CrankArm.Size.Y, InFront - 1);
        ring.Node.IsSwitchedOn = false;
        return ring;
    }
}
