namespace Tovana.Contents.Math.MM540.Scripts;

/// <summary>Two cups are filled, and the child finds the one with more juice, or with less.</summary>
public sealed class MM540_Stage : StageBase
{
    private const float PourSeconds = 2.5f, HeardSeconds = 1.23f;

    /// <summary>The left and the right cup.</summary>
    public MM540_Cup[] cups = [];

    /// <summary>The side of the right answer.</summary>
    public Arrow Answer;

    /// <summary>What is said before the juice comes, and what explains the answer: of the right cup, and then of the other.</summary>
    public string[] opening = [], explanation = [];

    /// <summary>The keys of the question, and of what is said about the other cup.</summary>
    public string task = "", why = "";

    private MM540_Cup answerCup => cups.First(cup => cup.arrow == Answer);

    private MM540_Cup Other => cups.First(cup => cup.arrow != Answer);

    /// <summary>Only who stands by the wrong cup shows that it is wrong.</summary>
    protected override bool ShakesWrongOnes => false;

    protected override async Task Run()
    {
        Interact!.CanInteract = false;
        Interact.OnCanInteractChange += isOpen =>
        {
            Array.ForEach(cups, cup => cup.glass.Shines = isOpen);
            SoundLoader.PlaySfxFromKey(isOpen ? MM540_SoundKey.mn607_13_touch : "");
        };
        await Pause(0.5f);
        foreach (var line in opening)
        {
            await Say(line);
            await Pause(0.5f);
        }
        await Task.WhenAll([PourTwice(), .. cups.Select(cup => cup.Fill(PourSeconds, Visit))]);
        SoundLoader.PlaySfxFromKey(MM540_SoundKey.ld409_03_success_03);
        await Pause(1);
        BeginTask(task);
        await Find([answerCup.Node, Other.Node], right: answerCup.Node, why: why, react: Regret);
        SoundLoader.PlaySfxFromKey(MM540_SoundKey.mn417_touchon_1);
        answerCup.friend.State.Set(0, "clear", loop: true);
        SoundLoader.PlaySfxFromKey(MM540_SoundKey.mn607_07_marimba);
        ((MM540_ShareData)shareData!).stageClear.PlayOnce(answerCup.Node.Position + new Vector3(0, MM540_Cup.Height / 2, 0));
        await Pause(0.5f);
        foreach (var (cup, line) in new[] { answerCup, Other }.Zip(explanation))
        {
            cup.Node.Pulse(1.1f, 0.5f, times: 2);
            await Say(line);
        }
        CompleteStage();
    }

    /// <summary>Whoever stands by the wrong cup is sorry, but not for long.</summary>
    private void Regret(Node cup)
    {
        SoundLoader.PlaySfxFromKey(MM540_SoundKey.mn417_touchon_1);
        SoundLoader.PlaySfxFromKey(MM540_SoundKey.mm501_wrongtouch_3);
        cup.Get<MM540_Cup>()!.friend.State.PlayOnce("wrong").TimeScale = 2;
    }

    /// <summary>The sound is half as long as the juice runs.</summary>
    private async Task PourTwice()
    {
        SoundLoader.PlaySfxFromKey(MM540_SoundKey.Pour);
        await Pause(HeardSeconds);
        SoundLoader.PlaySfxFromKey(MM540_SoundKey.Pour);
    }
}
