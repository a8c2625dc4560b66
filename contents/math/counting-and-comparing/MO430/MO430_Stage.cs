/*
 * Runs one task of the crossing, with the order of its steps in Run. The chick walks in, the
 * pebbles rise, and Find waits for the right one; then LayStone turns that pebble into the number
 * on the stone, and Cross takes the chick over.
 */
namespace Tovana.Contents.Math.MO430;

/// <summary>The child finds the number of the second stone, and the chick hops across.</summary>
public sealed class MO430_Stage : MO430_Crossing
{
    private const int HintAt = 3;
    private const float Swelling = 1.1f, GladSeconds = 1.5f;

    public AnswerRow answers = null!;

    /// <summary>The numbers to choose from.</summary>
    public Node[] selections = [];

    /// <summary>The number of the second stone.</summary>
    public int answer;

    /// <summary>The keys of the sum, and of what helps to find it.</summary>
    public string sum = "", hint = "";

    protected override bool KeepsMistakes => false;

    /// <summary>
    /// The nodes have to be named after their numbers, "pebble 3" for an answer of 3; First throws
    /// if none matches.
    /// </summary>
    private Node Right => selections.First(pebble => pebble.Name == $"pebble {answer}");

    protected override async Task Run()
    {
        await dozo.MoveToStartingPoint();
        BeginTask(task, sign, firstStone, questionStone.Node);
        await Pause(1);
        SoundLoader.PlaySfxFromKey(MO430_SoundKey.mn607_09_whoosh);
        await answers.Rise();
        OpenTurn(task);
        // Misses is compared for equality, so the hint and the pulse of all the pebbles come when
        // it stands at 3, and not again at 4.
        await Find(selections, node => node == Right, _ => Misses == HintAt ? hint : "", _ =>
        {
            SoundLoader.PlaySfxFromKey(MO430_SoundKey.c0361_12_blockfail);
            dozo.PlayOnce("wrong");
            SwellForHelp(Right);
            if (Misses != HintAt)
                return;
            foreach (var pebble in selections)
                pebble.Pulse(Swelling, 1, 2);
        });
        await LayStone();
        await Cross();
        await CompleteStage(MO430_SoundKey.mm406_15_clear, GladSeconds);
    }

    protected override void OnCreate() => answers.Set(selections, 290, pebble => pebble == Right);

    private async Task LayStone()
    {
        SoundLoader.PlaySfxFromKey(MO430_SoundKey.mn618_cutobject_1);
        dozo.PlayOnce("correct");
        foreach (var pebble in selections.Where(pebble => pebble != Right))
            pebble.ExFadeActive(false, 1);
        // Moves and shrinks at once, without being awaited. The pause equals the move, so the
        // stone shows its number as the pebble arrives, with 0.1 s of shrinking left.
        Right.MoveTo(questionStone.Node.Position, 0.5f);
        Right.ScaleTo(0, 0.6f);
        await Pause(0.5f);
        questionStone.ShowNumber();
        await Explain(sum, firstStone, questionStone.Node, sign);
    }
}
