using static Tovana.Contents.Math.MN656.Scripts.MN656_SoundKey;

namespace Tovana.Contents.Math.MN656.Scripts;

/// <summary>Two numbers, of which one may be bigger. At first the child touches it, later it writes the sign between them.</summary>
public sealed class MN656_Stage : StageBase, IKnowsNextMoves, IShowsOnCard
{
    private const float RiseSeconds = 2;

    /// <summary>Draws the two numbers.</summary>
    public Func<(int Left, int Right)> draw = null!;

    public Numeral left = null!, right = null!;
    public MN656_Crocodile crocodile = null!;
    public string task = "";

    /// <summary>What is said of the crocodile's mouth, if anything.</summary>
    public string reason = "";

    /// <summary>Where the sign appears when the child has touched the right number.</summary>
    public TextRenderer? sign;

    /// <summary>Where the child writes the sign; null where it touches a number.</summary>
    public HandWrite? handWrite;

    /// <summary>Whether the crocodile shows its mouth before the child writes.</summary>
    public bool showsHow;

    private int _left, _right;

    private int Comparison => _left.CompareTo(_right);

    /// <summary>The bigger number is named first.</summary>
    private (Numeral First, Numeral Second) Named => Comparison < 0 ? (right, left) : (left, right);

    private string Sentence => $"{Named.First.Text} {(Comparison == 0 ? "=" : ">")} {Named.Second.Text}";

    private string Sign => Comparison switch { < 0 => "<", > 0 => ">", _ => "=" };

    private IEnumerable<Numeral> Answers => new[] { left, right }.Where(number => int.Parse(number.Text) == System.Math.Max(_left, _right));

    Node IShowsOnCard.OnCard => crocodile.Node;

    IEnumerable<Node> IShowsOnCard.WithIt => [left.Node, right.Node];

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        handWrite is null && Interact is { CanInteractAndNotInteracting: true } ? Answers.Select(static number => new Move.Tap(number.Node)) : [];

    protected override bool RingsAtEnd => true;

    protected override async Task Run()
    {
        Formula.Learn([Sentence]).Forget();
        if (handWrite is null)
        {
            foreach (var number in new[] { left, right })
            {
                WhenTapped(number.Node, () => Touch(number));
                // It wants to eat the number, so some lead it there.
                var food = number.Node.Add<DropPlace>(static place => place.Takes = static _ => false);
                food.Received += _ => Touch(number);
                number.Node.Pulse(0.98f, 1).Repeat();
            }
            SoundLoader.PlaySfxFromKey(mm402_03_uptothewater);
            crocodile.PlayIntro();
            await Pause(RiseSeconds);
            crocodile.Node.Add<LoosePiece>().SpeaksWhenTapped(AskShortly);
            GiveTask(task);
            return;
        }
        handWrite.OnWrong += given =>
        {
            if (given.Length > 0)
                SoundLoader.PlayFromKey(Comparison == 0 ? lookSame : given is "<" or ">" ? wrongWay : lookBigger);
        };
        foreach (var number in new[] { left, right })
            WhenTapped(number.Node, () =>
            {
                SoundLoader.PlaySfxFromKey(c0161_07_bigfinger);
                number.Node.Pulse();
                AskAgainIfQuiet();
            });
        if (showsHow)
            crocodile.PlayAppear(Comparison);
        BeginTask(task);
        await handWrite.Ask(Sign);
        foreach (var button in new[] { handWrite.inputKeyPadButton, handWrite.inputWriteButton, handWrite.eraserButton, handWrite.successButton })
            button.IsSwitchedOn = false;
        await Finish(handWrite.write.Node);
    }

    protected override void OnCreate()
    {
        (_left, _right) = draw();
        left.Show(_left);
        right.Show(_right);
        crocodile.Node.IsSwitchedOn = false;
        if (sign is not null)
            sign.Node.IsSwitchedOn = false;
    }

    protected override Task OnNoReactionGuideStart(CancellationToken token) => handWrite?.Remind(handWrite.IsKeypad ? withKeys : task, token) ?? base.OnNoReactionGuideStart(token);

    /// <summary>Whoever has chosen the keys isn't asked to write.</summary>
    protected override Task RepeatTask(CancellationToken token) => handWrite is { IsKeypad: true } ? Remind(withKeys, token) : base.RepeatTask(token);

    private void Touch(Numeral number)
    {
        if (!Answers.Contains(number))
        {
            SoundLoader.PlaySfxFromKey(c0261_09_vibration_02);
            number.Node.ShakeTurn(20);
            MissAndReply(smaller).Forget();
            return;
        }
        Interact!.CanInteract = false;
        Hit();
        number.Node.Pulse(1.2f);
        Node.Effect(Particles.Stars, order: 60).PlayOnce(number.Node.Position);
        Finish(crocodile.Node).Forget();
    }

    /// <param name="between">What stands for the sign.</param>
    private async Task Finish(Node between)
    {
        SoundLoader.PlaySfxFromKey(d0262_04_smalldown);
        // Whoever has written the sign sees it for a moment.
        await Pause(handWrite is null ? 0.4f : 1);
        SoundLoader.PlaySfxFromKey(mm501_plop_3);
        crocodile.PlayAppear(Comparison);
        await Say(reason);
        if (sign is not null)
        {
            (sign.Text, sign.Node.IsSwitchedOn) = (Sign, true);
            sign.Node.Pulse(1.3f);
        }
        await Explain(Sentence, Named.First.Node, between, Named.Second.Node);
        if (IsLastStage)
        {
            await CompleteStage(mn401_02_stageclear);
            return;
        }
        Node.Effect(Particles.Clear, order: 60).PlayOnce();
        SoundLoader.PlaySfxFromKey(d0262_04_smalldown);
        await Task.WhenAll(Say(Index % 2 == 1 ? kr_good_01_2 : kr_good_02_2), Pause(1.5f));
        CompleteStage();
    }
}
