using static Tovana.Modules.Maps.Gate;

namespace Tovana.Contents.Math.MN527;

/// <summary>Five forks of a maze, and the meadow behind it.</summary>
public sealed class MN527Scene : Lecture
{
    private const float HeroSize = 0.8f;

    /// <summary>Which of the two numbers stands on which way is different in each play.</summary>
    private static readonly (int One, int Other, uint Hedge, string Beside)[] s_forks =
    [
        (12, 7, 0x4E9F55, "tulip"),
        (15, 18, 0x3E93A8, "mushroom"),
        (31, 24, 0xC98A3E, "sunflower"),
        (37, 42, 0x8A6BC4, "hibiscus"),
        (56, 53, 0x5C8FCB, "snowman"),
    ];

    public override IEnumerable<int> Numbers => s_forks.SelectMany(static fork => new[] { fork.One, fork.Other });

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xA7DDA0));
        scene.Stage<MN527_Intro>(static intro =>
        {
            var maze = Maze.Whole(Color.Rgb(s_forks[0].Hedge));
            intro.Node.Picture(maze, default, order: -20);
            intro.Node.Figure(Cast.Vovev, MN527_Intro.Start + new Vector2(-98, -330), 1.4f, order: 10);
            intro.goal = intro.Node.Picture(Pictures.Get("triangular flag"), MN527_Intro.End + new Vector2(98, -130), 380, order: 10).Node;
        });
        foreach (var fork in s_forks)
            scene.Stage<MN527_Stage>(stage =>
            {
                var land = Maze.Part("fork", Color.Rgb(fork.Hedge), hasWalls: false, (new(-1500, 170), new(1500, 170)), (new(-200, 170), new(-200, -900)));
                stage.Node.Picture(land, default, order: -20);
                foreach (var at in new Vector2[] { new(-640, -250), new(240, -190), new(560, -330), new(800, -150) })
                    stage.Node.Picture(Pictures.Get(fork.Beside), at, 130, order: -5);
                stage.hero = stage.Node.Figure(Cast.Vovev, new(-588, 60), HeroSize, order: 30);
                (stage.answer, stage.firstLegX) = (System.Math.Max(fork.One, fork.Other), -200);
                var numbers = Game.Current.Random.Shuffle([fork.One, fork.Other]);
                stage.jewels =
                [
                    MN527_Jewel.Add(stage.Node, numbers[0], Arrow.RIGHT, new(480, 170), Colors.Pink),
                    MN527_Jewel.Add(stage.Node, numbers[1], Arrow.DOWN, new(-200, -320), Colors.Yellow),
                ];
            });
        scene.Stage<MN527_Outtro>(static outro =>
        {
            Backdrops.Meadow.AddTo(outro.Node);
            outro.hero = outro.Node.Figure(Cast.Vovev, new(-700, -330), order: 30);
        });
    }
}
