namespace Tovana.Contents.Social.Faces;

/// <summary>
/// Something happens to friends. They come near, parts of their faces are missing, and the child completes each face as its friend feels now.
/// </summary>
public abstract partial class FaceStage : StageBase, IShowsOnCard
{
    private const float FlySeconds = 0.4f, FadeSeconds = 0.3f, LookSeconds = 1, PopSeconds = 0.7f, LeaveSeconds = 1, DoneSeconds = 1, Swelling = 1.05f, CallSeconds = 1, GlimpseSeconds = 0.5f, Pale = 0.5f;
    private const int Glimpses = 2;

    private Tween? _call;
    private bool _isCelebrated;

    /// <summary>The face that lacks something now, and the cards for it.</summary>
    private OpenFace? _face;
    private FaceCard[] _cards = [];

    /// <summary>What is asked, one after the other.</summary>
    public IReadOnlyList<FaceQuestion> questions = [];

    /// <summary>What it is about. One sees it as long as the faces are near, and all else is far.</summary>
    public Picture topic = null!;

    Node? IShowsOnCard.OnCard => Node;

    protected override bool RepeatsExample => IsFirstStage;

    protected override bool CountsSlips => true;

    protected sealed override async Task Run()
    {
        await Happen();
        await ComeNear();
        HoldStill(true);
        await Pause(LookSeconds);
        foreach (var question in questions)
            await Complete(question);
        _topic.ExFadeActive(false, LeaveSeconds);
        await Look();
        await StepBack();
        await GoOn();
        if (!_isCelebrated)
        {
            Celebrate();
            await Pause(DoneSeconds);
        }
        CompleteStage();
    }

    /// <summary>What happens to the friends.</summary>
    protected abstract Task Happen();

    /// <summary>What comes of it, when all faces are complete.</summary>
    protected abstract Task GoOn();

    /// <summary>All faces are complete, and still near.</summary>
    protected virtual Task Look() => Task.CompletedTask;

    /// <summary>All is done: in the end, unless somebody did it before.</summary>
    protected void Celebrate()
    {
        _isCelebrated = true;
        SoundLoader.PlaySfxFromKey(Faces_SoundKey.done);
        Node.Effect(Particles.Stars, order: CardOrder).PlayOnce();
    }

    private async Task Complete(FaceQuestion question)
    {
        shareData?.MindSet?.Reset();
        shareData?.HandGuide?.PressSound = Faces_SoundKey.mo523_03_dragtouch;
        var face = _faces[question.Who];
        var cards = LayOut(question, face);
        (_face, _cards) = (face, cards);
        foreach (var card in cards)
        {
            card.Dropped += drop => Judge(question, card, drop).Forget();
            card.Tapped += _ => Bring(question, card).Forget();
            card.OnBeginDragEvent += (_, _) => Call();
        }
        (face.Place.Room, face.Place.Takes) = (1, piece => piece is FaceCard card && card.Mood == question.Right);
        // Whoever knows already what to do needn't hear it out.
        GiveTask(question.Task);
        if (!_topic.IsSwitchedOn)
            _topic.PopUp(PopSeconds);
        ShowHow();
        await Wait.While(() => face.Place.IsFree, Visit);
        if (question == questions[^1])
            HoldStill(false);
        foreach (var card in cards)
            card.Node.ExFadeActive(false, LeaveSeconds);
        await Say(question.Answer);
        face.Place.Room = 0;
        face.Place.Pieces[0].Leave();
    }

    /// <summary>Whoever brings a part to somebody else hears that nothing is missing there; anywhere else what is asked.</summary>
    private string WhoHasIt(FaceQuestion question, FaceCard card)
    {
        var place = card.Node.Position.AsVector2();
        return place.Y < TableEdge || !Node.FindAll<SkeletonRenderer>(Among.Active).Any(other => other != question.Who && other.Node.ExGetSeenArea()?.Contains(place) == true) ? ""
            : question.Part == FacePart.Eyes ? Faces_SoundKey.has_eyes : Faces_SoundKey.has_mouth;
    }

    /// <summary>What it is about swells, and goes on as long as a part is held. It always comes to rest by itself.</summary>
    private void Call()
    {
        if (_call is { IsActive: true })
            return;
        _call = _topic.Pulse(length: CallSeconds).OnComplete(() =>
        {
            if (Array.Exists(_cards, static card => card.IsDragging))
                Call();
        });
    }

    private async Task Bring(FaceQuestion question, FaceCard card)
    {
        CloseTurn();
        var place = _faces[question.Who].Place;
        var isRight = card.Mood == question.Right;
        if (isRight)
        {
            await card.Fly(FlySeconds, Visit);
            card.Settle(place);
        }
        else
        {
            card.Node.SayNo();
        }
        await Judge(question, card, new(card, place, isRight));
    }

    private async Task Judge(FaceQuestion question, FaceCard card, Drop drop)
    {
        CloseTurn();
        if (drop.IsRight)
        {
            Hit();
            SoundLoader.PlaySfxFromKey(Faces_SoundKey.right);
            question.Who.Node.Pulse(Swelling);
            _burst.PlayOnce(question.Who.Bone("head").Position + new Vector3(_faces[question.Who].SpotOf(question.Part), 0));
            return;
        }
        var needsHelp = Miss();
        SoundLoader.PlaySfxFromKey(Faces_SoundKey.wrong);
        var whyNot = drop.Place is not null ? question.Others.First(other => other.Look == card.Mood).WhyNot : WhoHasIt(question, card);
        await GoOn(() => Task.WhenAll(Say(whyNot), card.Return()));
        if (needsHelp)
            await ShowNextMove(Visit);
    }

    /// <summary>Whoever waits sees, too, what is missing, and where.</summary>
    protected override async Task RepeatTask(CancellationToken token)
    {
        await base.RepeatTask(token);
        if (_face is not { Place.IsFree: true } face)
            return;
        var part = _cards[0].Part;
        var look = face.SlotOf(part);
        try
        {
            look.ExSetAlpha(0);
            face.Set(part, _cards.First(card => face.Place.Takes(card)).Mood);
            for (var i = 0; i < Glimpses; i++)
                foreach (var alpha in new[] { Pale, 0 })
                {
                    look.ExFadeSlot(alpha, GlimpseSeconds);
                    await Wait.Seconds(GlimpseSeconds, token);
                }
        }
        finally
        {
            if (face.Alive())
            {
                if (face.Place.IsFree && !Array.Exists(_cards, static card => card.IsTriedOn))
                    face.Set(part, null);
                Game.Tweens.Kill(look);
                look.ExSetAlpha(1);
            }
        }
    }
}
