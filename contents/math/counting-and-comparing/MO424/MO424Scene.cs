/*
 * Builds a flight over the castle, then one stage for each crossing, then the meeting of the
 * friends. The dice are dealt to the doors once, before any stage is made, and both the flight and
 * the crossings use that result, so the right door looks the same in both. Add lays out a crossing
 * in one of two ways, depending on whether it has two doors or three.
 */
using Tovana.Contents.Math.MO424.Scripts;
using static Tovana.Modules.Maps.Gate;

namespace Tovana.Contents.Math.MO424;

/// <summary>Five crossings in a castle full of doors. Two dice on each door say its number.</summary>
public sealed class MO424Scene : Lecture
{
    private static readonly Color s_castle = Color.Rgb(0x7C6BB0);

    /// <summary>
    /// Exactly one door of a crossing may add up to its Answer, as 3 + 2 does for 5 beside 1 + 2 =
    /// 3. The number of crossings is also bound to MO424_Intro.Ways, with one spot for each, and to
    /// the last index that MO424_Stage knows.
    /// </summary>
    private static readonly Crossing[] s_crossings =
    [
        new(2, 0x7C6BB0, ["crown", "unicorn"], MO424_SoundKey.FindTwo, MO424_SoundKey.kr_mo424_na2_05, (Arrow.RIGHT, 1, 1), (Arrow.DOWN, 3, 1)),
        new(5, 0x4F8F8C, ["sailboat", "whale"], MO424_SoundKey.FindFive, MO424_SoundKey.kr_mo424_na2_06, (Arrow.RIGHT, 1, 2), (Arrow.DOWN, 3, 2)),
        new(3, 0xB5654F, ["sunflower", "teapot"], MO424_SoundKey.FindThree, MO424_SoundKey.kr_mo424_na2_07, (Arrow.UP, 2, 1), (Arrow.RIGHT, 2, 2), (Arrow.DOWN, 1, 1)),
        new(5, 0x5578B5, ["dragon", "rocket"], MO424_SoundKey.FindFiveAgain, MO424_SoundKey.kr_mo424_na2_08, (Arrow.RIGHT, 4, 1), (Arrow.DOWN, 1, 3)),
        new(4, 0x9A5C94, ["bear", "birthday-cake"], MO424_SoundKey.FindFour, MO424_SoundKey.kr_mo424_na2_09, (Arrow.UP, 3, 2), (Arrow.RIGHT, 1, 2), (Arrow.DOWN, 1, 3)),
    ];

    /// <summary>
    /// Taken from the table before shuffling, which is enough: shuffling moves pairs of dice
    /// between doors but never changes a pair. Pairs that occur in several crossings, such as 1 and
    /// 1, are named once.
    /// </summary>
    public override IEnumerable<string> Sums => s_crossings.SelectMany(static crossing => crossing.Doors).Select(static door => Formula.Sum(door.Left, door.Right)).Distinct();

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        // The array fixes the outcome. A lazy query would shuffle again each time it is walked
        // through, and the flight would show other doors than the crossings.
        Crossing[] crossings = [.. s_crossings.Select(static crossing => crossing.Shuffled())];
        scene.CoversChanges(Color.Rgb(0xCFC4F0));
        // The flight must stay the only stage before the crossings, since MO424_Stage counts on
        // them having the indices 1 to 5.
        scene.Stage<MO424_Intro>(intro =>
        {
            var castle = Maze.Whole(s_castle, hasWalls: true);
            intro.Node.Picture(castle, default, order: -20);
            intro.hero = intro.Node.Figure(Cast.Vezez, MO424_Intro.Start + new Vector2(-98, -330), 1.4f, order: 10);
            intro.bimo = intro.Node.Figure(Cast.Bimo, MO424_Intro.End + new Vector2(98, -330), 1.4f, order: 10);
            // Zip stops at the shorter side, so a crossing without a spot in Ways would silently
            // get no door here.
            intro.doors = [.. MO424_Intro.Ways.Zip(crossings, (at, crossing) =>
            {
                // Only the right door is shown on the map. First throws if no door has the sum.
                var (way, left, right) = crossing.Doors.First(door => door.Left + door.Right == crossing.Answer);
                return MO424_DiceDoor.Add(intro.Node, way, left, right, at);
            })];
        });
        foreach (var crossing in crossings)
            scene.Stage<MO424_Stage>(stage => Add(stage, crossing));
        scene.Stage<MO424_Outtro>(static outro =>
        {
            Backdrops.Castle.AddTo(outro.Node);
            outro.hero = outro.Node.Figure(Cast.Vezez, new(-1300, -370), order: 10);
            outro.bimo = outro.Node.Figure(Cast.Bimo, new(200, -370), order: 10);
        });
    }

    private static void Add(MO424_Stage stage, Crossing crossing)
    {
        // Where three ways part, the hero comes from the middle.
        var hasThreeWays = crossing.Doors.Length > 2;
        // The first number is the height of the level path, the second the x at which the other
        // path leaves it. With two doors that path only goes down from 219; with three it crosses,
        // from 255 to -350.
        var (way, branch) = hasThreeWays ? (-25, -230) : (219, -200);
        var land = Maze.Part($"crossing {crossing.Doors.Length}", Color.Rgb(crossing.Walls), hasWalls: true,
            (new(-1500, way), new(500, way)), (new(branch, hasThreeWays ? 255 : way), new(branch, -350)));
        stage.Node.Picture(land, default, order: -20);
        foreach (var (i, painting) in crossing.Paintings.Index())
            stage.Node.Picture(Pictures.Get(painting).On(Things.Frame(300, 240), new(190, 150)), new(160 + (i * 400), hasThreeWays ? -330 : -220), 250, order: -10);
        (stage.answer, stage.task, stage.sum, stage.firstLegX) = (crossing.Answer, crossing.Task, crossing.Sum, branch);
        stage.hero = stage.Node.Figure(Cast.Vezez, new(-590, way - 130), hasThreeWays ? 0.73f : 0.83f, order: 30);
        stage.bubble = new Node("bubble", stage.Node) { LocalPosition = hasThreeWays ? new(-575, 290, 0) : new(-390, 385, 0) };
        stage.bubble.Picture(Things.SpeechBubble(250, 210), default, 240, order: 40);
        stage.bubble.Words($"{crossing.Answer}", new(0, 4), 130, Colors.Ink, order: 41);
        // Doors stand just past the ends of the paths: the level one ends at 500 and its door is
        // at 520. Anything but right and up counts as down.
        stage.doors = [.. crossing.Doors.Select(door => MO424_DiceDoor.Add(stage.Node, door.Way, door.Left, door.Right, door.Way switch
        {
            Arrow.RIGHT => new(520, way),
            Arrow.UP => new(branch, 285),
            _ => new(branch, hasThreeWays ? -375 : -355),
        }))];
    }

    /// <param name="Answer">The number of the door that leads on.</param>
    /// <param name="Paintings">What hangs on the walls.</param>
    /// <param name="Doors">Where each door is, and what its dice show.</param>
    private sealed record Crossing(int Answer, uint Walls, string[] Paintings, string Task, string Sum, params (Arrow Way, int Left, int Right)[] Doors)
    {
        /// <summary>The same dice, on other doors.</summary>
        public Crossing Shuffled() =>
            this with { Doors = [.. Doors.Zip(Game.Current.Random.Shuffle(Doors), static (place, dice) => (place.Way, dice.Left, dice.Right))] };
    }
}
