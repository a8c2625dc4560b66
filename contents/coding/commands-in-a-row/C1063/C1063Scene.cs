/*
 * Puts together the smithy lesson: a guide with robot and anvil, one coding stage for each entry
 * in s_rounds, and two closing stages with knights and a miner. For a round, AddSmithy comes
 * first, because answer and blocks are worked out from the belts and weapons it leaves on the
 * stage. Answer then turns the weapons into the steps of the solution. To add a round, add an
 * entry to the table.
 */
namespace Tovana.Contents.Coding.C1063;

/// <summary>A dwarf has a robot smith. The child tells it what to do with each hammer and each spear, and on which belt the next one comes.</summary>
public sealed class C1063Scene : CodingScene
{
    /// <summary>What comes, on which belt the robot begins, and the keys of what is said before and after.</summary>
    private static readonly (string Row, int Lane, string Task, string Clear)[] s_rounds =
    [
        ("hs", 0, C1063_SoundKey.kr_c_3_na_21_01, C1063_SoundKey.kr_c_3_male_04_02),
        ("shh", 0, C1063_SoundKey.TaskThree, C1063_SoundKey.kr_c_3_male_05_01),
        ("hsH", 0, C1063_SoundKey.TaskUp, C1063_SoundKey.kr_c_3_male_06_01),
        ("SHhs", 1, C1063_SoundKey.TaskDown, C1063_SoundKey.kr_c_male_19_1),
        ("hSSh", 0, C1063_SoundKey.TaskLast, C1063_SoundKey.kr_c1063_ch_ma_02_4),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<C1063_Entry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xE9B48C));
        scene.Stage<C1063_GuideStage>(static stage =>
        {
            stage.Node.Picture(SmithPictures.Wall, default, order: -100);
            stage.Node.Picture(SmithPictures.Furnace, new(800, -20), order: 5);
            stage.robot = C1063_Robot.Add(stage.Node, new(-20, -380), 2);
            // The robot has to be there first, since both weapons are laid where its anvil is.
            var anvil = stage.robot.Anvil.AsVector2();
            (stage.hammer, stage.spear) = (C1063_Weapon.Add(stage.Node, WeaponType.Hammer, anvil), C1063_Weapon.Add(stage.Node, WeaponType.Spear, anvil));
            stage.dwarf = stage.Node.Figure(Guests.Get("dwarf"), new(-560, -410), 1.4f, order: 20);
        });
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<C1063_Stage>(stage =>
            {
                stage.AddSmithy(round.Row, round.Lane);
                // The spread runs the whole iterator now, so the startLane and weapons of this
                // stage must be ready. The count of these steps gives the number of slots below.
                stage.answer = [.. Answer(stage)];
                // One belt takes the first two kinds, Forging and Grinding; two belts take all
                // four. The order in Blocks therefore matters: Up and Down must stay last, as they
                // are of use only with a second belt.
                stage.AddSlots(stage.answer.Count, [.. Blocks.Take(stage.belts.Count * 2)]);
                stage.AddHint();
                (stage.task, stage.clear, stage.showsHand, stage.hidesHintButton, stage.isLast) = (round.Task, round.Clear, i is 0 or 2, true, i == s_rounds.Length - 1);
            });
        scene.Stage<C1063_OutroStage>(static stage =>
        {
            Backdrops.Castle.AddTo(stage.Node);
            // The knights line up to the left of the horse, at x -1030, -1260, -1490 and -1720.
            // Every second one stands 24 higher, and the falling order puts each in front of the
            // one behind him.
            stage.parade = [stage.Node.Figure(Animals.Get("horse"), new(-700, -400), height: 400, order: 20), .. new[] { Cast.Vovev, Cast.Dozo, Cast.Zerodavi, Cast.Ziri }.Select((knight, i) =>
            {
                var figure = stage.Node.Figure(knight, new(-1030 - (i * 230), -400 + (i % 2 * 24)), order: 19 - i);
                figure.Wear(SmithPictures.Helmet, 170);
                figure.Hold(SmithPictures.CarriedSpear, 520);
                return figure;
            })];
        });
        scene.Stage<C1063_MinerStage>(static stage =>
        {
            Backdrops.Cave.AddTo(stage.Node);
            stage.miner = stage.Node.Figure(Cast.Rudov, new(60, -400), 1.2f, order: 20);
            stage.dwarf = stage.Node.Figure(Guests.Get("dwarf"), new(-480, -400), 1.4f, order: 20);
            stage.Node.Picture(Pictures.Get("rock"), new(320, -310), 240, order: 19);
            // Twelve jewels in three depths, at y -420, -454 and -488. The lower a jewel lies, the
            // higher its order, so it covers those behind it. The colours repeat after seven.
            stage.jewels = [.. Arrange.Row(12, 130).Select((at, i) => stage.Node.Picture(Pictures.Get("gem stone").Tint(Colors.Eight[i % 7]), new(at.X, -420 - (i % 3 * 34)), 90, order: 30 + (i % 3)).Node)];
        });
        scene.CountsOpening();
    }

    private static BlockKind[] Blocks =>
    [
        new(C1063_CommandType.Forging, Pictures.Get("hammer"), Colors.Orange),
        new(C1063_CommandType.Grinding, SmithPictures.Grinder, Colors.Purple),
        new(C1063_CommandType.Up, Things.Button(Symbol.Up, Colors.Blue), Colors.Blue),
        new(C1063_CommandType.Down, Things.Button(Symbol.Down, Colors.Green), Colors.Green),
    ];

    /// <summary>To the belt on which the next one comes, and then what it needs.</summary>
    private static IEnumerable<ScriptStep> Answer(C1063_Stage stage)
    {
        // `at` follows the belt where the robot stands after the steps so far. Starting on lane 0,
        // weapons on lanes 0, 1 and 1 give: need, Up, need, need.
        var at = stage.startLane;
        foreach (var (weapon, lane) in stage.weapons)
        {
            // The move has to come before the weapon's own step, or the robot would work on the
            // wrong belt. A higher lane number means Up.
            if (lane != at)
                yield return lane > at ? C1063_CommandType.Up : C1063_CommandType.Down;
            at = lane;
            yield return weapon.Needs;
        }
    }
}
