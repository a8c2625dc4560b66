using Tovana.Contents.EXP.Message;
using Tovana.Contents.Exp.E1761.Scripts;
using Tovana.Modules.Common.Fennik;

namespace Tovana.Contents.Exp.E1761;

/// <summary>Bimo writes that he has seen something huge. The child guesses what it was, and no guess is a mistake. Then they dive to it.</summary>
public sealed class E1761_Message : FennikExpStage, IKnowsNextMoves, IShowsOnCard
{
    private const float GoneSeconds = 0.3f, Swelling = 1.1f, ComeSeconds = 2.4f;

    public EXPMessageManager messageManager = null!;

    /// <summary>What the child can answer: the card, the animal on it, what that says, and what Bimo writes back.</summary>
    public IReadOnlyList<(Node Button, Picture Animal, string Says, string Reply)> answers = [];

    /// <summary>What Bimo's messages show: what he saw, its spots, and how he answers.</summary>
    public Picture water = null!, spots = null!, laughter = null!, fish = null!;

    /// <summary>Where the child reads, and where Bimo waits for it.</summary>
    public Node beach = null!, sea = null!;
    public SkeletonRenderer whaleShark = null!;

    /// <summary>Where the whale shark stops before the child.</summary>
    public Vector2 meeting;

    private int _choice = -1;

    Node? IShowsOnCard.OnCard => sea.IsSwitchedOn ? whaleShark.Node : null;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        Interact is { CanInteractAndNotInteracting: true } ? answers.Select(static answer => new Move.Tap(answer.Button)) : [];

    protected override void OnCreate()
    {
        (messageManager.recieveKey, messageManager.sendKey) = (E1761_SoundKey.e0261_01_recieve_02, E1761_SoundKey.e0261_02_send_02);
        sea.IsSwitchedOn = false;
        foreach (var (i, answer) in answers.Index())
        {
            answer.Button.IsSwitchedOn = false;
            WhenTapped(answer.Button, () => _choice = i);
        }
    }

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1761_SoundKey.BGM001);
        messageManager.Show();
        await Receive(E1761_SoundKey.kr_E1761_bi_01, water, Pictures.Get("red exclamation mark"));
        await Receive(E1761_SoundKey.spots, spots, Pictures.Get("red question mark"));
        foreach (var answer in answers)
        {
            answer.Button.IsSwitchedOn = true;
            answer.Button.PopUp();
        }
        await Say(E1761_SoundKey.guess);
        OpenTurn(E1761_SoundKey.guess);
        await Wait.Until(() => _choice >= 0, Visit);
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(E1761_SoundKey.c0262_01_waterpop);
        foreach (var answer in answers)
            answer.Button.ExFadeActive(false, GoneSeconds);
        var (_, animal, says, reply) = answers[_choice];
        await messageManager.OnAddItem(EXPMessageSlot.Anchor.Right, says, Visit, animal, Pictures.Get("red question mark"));
        await Receive(reply, reply == E1761_SoundKey.kr_E1761_bi_02_1 ? fish : laughter);
        await Receive(E1761_SoundKey.kr_E0361_bi_26, Pictures.Get("diving mask"));
        await ChangeScene(() => (beach.IsSwitchedOn, sea.IsSwitchedOn) = (false, true));
        SoundLoader.PlaySfxFromKey(E1761_SoundKey.swim);
        await Task.WhenAll(whaleShark.Go(new(meeting, 0), Gait.Swim, Visit, ComeSeconds, isHeard: false), Say(E1761_SoundKey.there));
        await Pause(GoneSeconds);
        CompleteStage();
    }

    /// <summary>The hand would choose for the child.</summary>
    protected override Task OnNoReactionGuideStart(CancellationToken token) => RepeatTask(token, answers.Select(static answer => answer.Button), Swelling);

    private Task Receive(string line, params Picture[] pictures) => messageManager.OnAddItem(EXPMessageSlot.Anchor.Left, line, Visit, pictures);
}
