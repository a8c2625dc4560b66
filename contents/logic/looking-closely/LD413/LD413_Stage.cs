using Tovana.Contents.Logic.LD413.Scripts;
using Tovana.Modules.Asking;

namespace Tovana.Contents.Logic.LD413;

/// <summary>A friend in a boat wants fish of one kind. The child finds them among others, and the hook comes down to each.</summary>
public sealed class LD413_Stage : AskingStage, IKnowsNextMoves, IShowsOnCard
{
    private const float SailSeconds = 2.5f, ArriveSeconds = 1.5f, DiveSeconds = 1.1f, HaulSeconds = 0.9f, PassSeconds = 2.6f, Away = 2600, Outside = 1300;

    public LD413_Boat boat = null!;
    public LD413_Rope rope = null!;
    public Panorama sea = null!;

    /// <summary>Shows which fish is wanted.</summary>
    public Node speech = null!;

    /// <summary>The water between the fish.</summary>
    public Node water = null!;

    public LD413_Fish[] fish = [];

    /// <summary>What is said to each kind; the first is wanted.</summary>
    public string[] replies = [];

    public int requiredCorrect;

    /// <summary>What is said at first, as the task, and at the end.</summary>
    public string hi = "", question = "", smile = "";

    private ParticleSystem _bubbles = null!, _joy = null!;
    private int _catchCount;

    Node IShowsOnCard.OnCard => boat.Node;

    private IEnumerable<LD413_Fish> Wanted => fish.Where(static one => one is { fishType: 0, IsFree: true });

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteractAndNotInteracting: true }
        ? Wanted.OrderBy(one => Vector3.Distance(one.Node.Position, rope.Hook.Position)).Select(static one => new Move.Tap(one.Node))
        : [];

    protected override async Task Run()
    {
        SoundLoader.PlaySfxFromKey(LD413_SoundKey.shipmove);
        await boat.Ride.Drive(boat.Node.LocalPosition.X + Outside, SailSeconds);
        rope.Node.IsSwitchedOn = true;
        boat.Player.State.PlayOnce("greeting");
        Arrive();
        await Say(hi);
        SoundLoader.PlaySfxFromKey(LD413_SoundKey.number);
        speech.PopUp();
        await Say(question);
        OpenTurn();
    }

    protected override void OnCreate()
    {
        (_bubbles, _joy) = (Node.Effect(Particles.Bubbles, order: 70), Node.Effect(Particles.Confetti, order: 70));
        boat.Node.LocalPosition -= new Vector3(Outside, 0, 0);
        speech.IsSwitchedOn = rope.Node.IsSwitchedOn = false;
        WhenTapped(water, () =>
        {
            SoundLoader.PlaySfxFromKey(LD413_SoundKey.bubble);
            speech.Pulse();
        });
        foreach (var one in fish)
        {
            one.School = fish;
            one.Node.IsSwitchedOn = false;
            WhenTapped(one.Node, () => Judge(one).Forget());
        }
    }

    /// <summary>The fish come in from both sides.</summary>
    private void Arrive()
    {
        SoundLoader.PlaySfxFromKey(LD413_SoundKey.bubbles);
        foreach (var one in fish)
        {
            one.Node.IsSwitchedOn = true;
            var place = one.Node.LocalPosition;
            one.Node.MoveLocalTo(place, ArriveSeconds).From(place + new Vector3(MathF.Sign(place.X) * Outside, 0, 0)).Ease(Ease.OutQuad).OnComplete(() => one.IsFree = true);
        }
    }

    private async Task Judge(LD413_Fish touched)
    {
        CloseTurn();
        if (touched.fishType == 0)
        {
            Hit();
            await Catch(touched);
            if (_catchCount < requiredCorrect)
                OpenTurn(question);
            else
                await Leave();
            return;
        }
        SoundLoader.PlaySfxFromKey(LD413_SoundKey.fail);
        touched.Shake();
        boat.Player.State.PlayOnce("wrong");
        var needsHelp = Miss();
        await Say(replies[touched.fishType]);
        OpenTurn(question);
        if (needsHelp)
            await ShowNextMove(Visit);
    }

    /// <summary>The hook goes down to a fish, which bites, is hauled up and leaps into the basket.</summary>
    private async Task Catch(LD413_Fish caught)
    {
        caught.IsFree = false;
        caught.Node.Get<ClickableObject>()!.Enabled = false;
        SoundLoader.PlaySfxFromKey(LD413_SoundKey.reel);
        await rope.Reach(caught.Node.Position.AsVector2() + new Vector2(0, 40), DiveSeconds);
        _bubbles.PlayOnce(caught.Node.Position);
        SoundLoader.PlaySfxFromKey(LD413_SoundKey.success);
        caught.Node.SetParent(rope.Hook);
        caught.look.State.Set(0, "correct", loop: true);
        await rope.Haul(HaulSeconds);
        SoundLoader.PlaySfxFromKey(LD413_SoundKey.whoosh);
        _catchCount++;
        boat.Player.State.PlayOnce("clear");
        await Task.WhenAll(boat.Stack(caught), Pause(SpokenNumber.Say(_catchCount)));
    }

    /// <summary>The basket is full enough, and the boat sails on: the sea passes by.</summary>
    private async Task Leave()
    {
        SoundLoader.PlaySfxFromKey(LD413_SoundKey.stageclear);
        speech.ExFadeActive(false, 0.5f);
        _joy.PlayOnce();
        boat.Player.State.Set(0, "clear", loop: true);
        await Say(smile);
        if (IsLastStage)
        {
            CompleteStage();
            return;
        }
        SoundLoader.PlaySfxFromKey(LD413_SoundKey.shipmove);
        Tween.Value(() => sea.Way, way => sea.Way = way, Away, PassSeconds).On(Node).Ease(Ease.InQuad);
        foreach (var one in fish.Where(static one => one.IsFree))
        {
            one.IsFree = false;
            one.Node.MoveBy(new(-Away, 0), PassSeconds).Ease(Ease.InQuad);
        }
        await Pause(PassSeconds);
        CompleteStage();
    }
}
