namespace Tovana.Contents.Math.MO417;

/// <summary>The child knocks at one castle, sees its crabs, and finds out how many of the five hide in the other one.</summary>
public sealed class MO417_Stage : AskingStage, IShowsOnCard
{
    public const int TotalCrabCount = 5;

    private const float SecondsToCount = 1.5f, SecondsACrab = 0.7f;

    private bool _isOpen;

    public MO417_SandCastle leftCastle = null!, rightCastle = null!;

    /// <summary>Balls with the numbers from 1 on.</summary>
    public Node[] choiceBalls = [];

    public AnswerRow answers = null!;

    /// <summary>The sign with the number of all crabs.</summary>
    public Node sign = null!;

    /// <summary>The keys of what is said when the first crabs come out, then the others, and of the sum.</summary>
    public string find = "", rest = "", sum = "";

    /// <summary>The film comes before it.</summary>
    private bool IsFirstQuestion => Index == 1;

    private int AnswerNumber => TotalCrabCount - leftCastle.crabs.Length;

    private Node RightBall => choiceBalls[AnswerNumber - 1];

    Node IShowsOnCard.OnCard => leftCastle.Node;

    /// <summary>Closed castles tell nothing.</summary>
    bool IShowsOnCard.IsWorthShowing => _isOpen;

    protected override async Task Run()
    {
        await Pause(1);
        leftCastle.outline.IsSwitchedOn = true;
        var calling = leftCastle.Node.Pulse(1.06f, 1).Repeat();
        GiveTask(task);
        await Touch(leftCastle.Node);
        calling.Kill();
        leftCastle.outline.IsSwitchedOn = false;
        await Open();
        _isOpen = true;
        // Who has come out of one castle isn't all: a child knocks at the other one, too, or wants to bring the crabs together.
        OnlyShown.Add(rightCastle.Node, MO417_SoundKey.ComeOut);
        StaysHere(leftCastle.Node, MO417_SoundKey.ComeOut);
        // Whom the first reason doesn't help counts on its fingers.
        var seenBall = choiceBalls[leftCastle.crabs.Length - 1];
        await Find(answers, ball => Misses % 2 == 0 ? MO417_SoundKey.Fingers : ball == seenBall ? MO417_SoundKey.Seen : "", _ =>
        {
            SoundLoader.PlaySfxFromKey(MO417_SoundKey.c0361_12_blockfail);
            leftCastle.Play("wrong");
            foreach (var (i, crab) in leftCastle.Crabs.Index())
                crab.Pulse(1.3f).After(SecondsToCount + (i * SecondsACrab));
            SwellForHelp(RightBall);
        });
        await Clear();
    }

    protected override void OnCreate()
    {
        foreach (var castle in new[] { leftCastle, rightCastle })
            foreach (var hidden in castle.Crabs.Concat([castle.flag, castle.Sign, castle.outline]))
                hidden.IsSwitchedOn = false;
        answers.Set(choiceBalls, 260, ball => ball == RightBall);
        answers.OthersFade = true;
    }

    /// <summary>The crabs of the first castle come out, and the question is asked.</summary>
    private async Task Open()
    {
        SoundLoader.PlaySfxFromKey(MO417_SoundKey.mo408_character_jump_2);
        PopUp(leftCastle.Crabs);
        PopUp(leftCastle.Sign);
        await Say(find);
        SoundLoader.PlaySfxFromKey(MO417_SoundKey.mn607_09_whoosh);
        await answers.Rise();
        rightCastle.flagNumber.Text = "?";
        PopUp(rightCastle.Sign);
        askedSum = $"{leftCastle.crabs.Length} + ? = {TotalCrabCount}";
        task = IsFirstQuestion ? MO417_SoundKey.kr_mo417_na_05 : MO417_SoundKey.StillHiding;
        GiveTask(task, sign, rightCastle.Sign);
    }

    private async Task Clear()
    {
        SoundLoader.PlaySfxFromKey(MO417_SoundKey.d0262_04_smalldown);
        await Pause(1);
        answers.Node.MoveBy(new(0, 100), 1);
        await Pause(1);
        RightBall.ExFadeActive(false, 1);
        PopUp(rightCastle.Crabs);
        rightCastle.flagNumber.Text = $"{AnswerNumber}";
        rightCastle.Sign.Pulse(1.2f);
        await Say(rest);
        await Task.WhenAll(Explain(sum, leftCastle.Sign, rightCastle.Sign, sign), Flag());
        foreach (var crab in leftCastle.crabs.Concat(rightCastle.crabs))
            crab.State.Set(0, "clear", loop: true);
        SoundLoader.PlaySfxFromKey(MO417_SoundKey.c0162_05_success_02);
        await Pause(2);
        CompleteStage();
    }

    /// <summary>The flags go up while it is told how many live under them.</summary>
    private async Task Flag()
    {
        await Pause(1.1f);
        PopUp(leftCastle.flag);
        await Pause(1.2f);
        PopUp(rightCastle.flag);
    }
}
