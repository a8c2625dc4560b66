namespace Tovana.Contents.Social.SE608.Scripts;

/// <summary>One friend hides a toy and goes. The other one finds it, and puts it somewhere else. Where will the first one look for it?</summary>
public sealed class SE608_Stage : FriendQuiz, IShowsOnCard
{
    private const float ToyHeight = 120, Outside = 1150, LookSeconds = 0.7f, SecondsToArrive = 1, CheerSeconds = 2.5f, PlaySeconds = 1.8f, BreathSeconds = 0.5f, Home = -265;

    private const int ThoughtPulses = 5;

    private static readonly Vector3 s_thought = new(190, 420, 0);

    /// <summary>Who finds the toy.</summary>
    public SkeletonRenderer guest = null!;

    /// <summary>Where the toy is hidden first, and then.</summary>
    public HidingPlace first = null!, second = null!;
    public Picture toy = null!;

    /// <summary>The key of where it is put then: said in the first rounds only, since all depends on it.</summary>
    public string puts = "";

    /// <summary>The keys of what the friend says when it goes and when it comes back, of what the guest says when it finds the toy and when it brings it, and of why the right place is right.</summary>
    public string goes = "", wants = "", finds = "", brings = "", why = "";

    /// <summary>The key of what the friend says while all cheer.</summary>
    public string cheers = "";

    /// <summary>The side where the friend leaves and comes back; the guest does so at the other one, and they never meet there.</summary>
    private float _side;

    // The places are there from the beginning.
    public SE608_Stage() => notQuizItemFadeOn = true;

    Node IShowsOnCard.OnCard => Node;

    /// <summary>However different they look: whoever waits sees all of them swell, and not the hand at the right one.</summary>
    protected override IEnumerable<Node> Choices => quizItemObjList.Select(static item => item.Node);

    protected override void Init()
    {
        base.Init();
        friend.Hold(toy, ToyHeight);
        (first.side, second.side) = (SideOf(first, second), SideOf(second, first));
        first.Put(friend);
        _side = MathF.Sign(first.Node.Position.X - second.Node.Position.X);
        guest.Node.Position = guest.Node.Position with { X = -_side * Outside };
        quizItemObjList.ForEach(static item => BrightEdge.Add(item.Node));
        // Whoever touches the friend means the friend, and not the place beside it: one hears the question again, and sees what to choose from.
        var room = friend.LocalBounds;
        friend.Node.Area(room.Size, room.Center);
        WhenTapped(friend.Node, () =>
        {
            SoundLoader.PlayFromKeyIfNonePlaying(question);
            Swell(quizItemObjList, Visit).Forget();
        });
    }

    // They hurry, and speak on their way: nobody has to wait long for the question.
    protected override async Task Tell()
    {
        if (IsFirstStage)
            await Pause(SecondsToArrive);
        friend.State.PlayOnce("smile");
        var hidden = PutAway();
        await Say(goes);
        await hidden;
        await Task.WhenAll(Say(finds), first.Find(guest, toy, ToyHeight, Visit));
        await Task.WhenAll(Say(puts), second.Hide(guest, toy, ToyHeight, Visit));
        // Nobody who comes back sees where the guest has been.
        await Leave(guest, -_side);
        await Task.WhenAll(Say(wants), friend.Go(friend.Node.Position with { X = Home }, Gait.Run, Visit));
    }

    // Nothing is said about the places: they only swell.
    protected override async Task NoActionNarrPlay(CancellationToken token)
    {
        await Remind(question, token);
        await Swell(quizItemObjList, token);
    }

    protected override async Task Help(Node answer)
    {
        // The first time one sees him go there.
        if (IsFirstStage)
            await first.Call(friend, Visit);
        else
            await Pause(BreathSeconds);
        SoundLoader.PlaySfxFromKey(SE608_SoundKey.bubble_pop);
        var thought = Node.Picture(toy.On(Things.ThoughtBubble(230, 180, tail: -1), new(120)), (friend.Node.Position + s_thought).AsVector2(), order: 50).Node;
        thought.PopUp();
        thought.Pulse(times: ThoughtPulses);
        // Meanwhile the other one comes back, who knows where it is.
        await Task.WhenAll(Say(why), second.Call(guest, Visit));
        thought.ExFadeActive(false, LookSeconds);
        await second.Find(guest, toy, ToyHeight, Visit);
        await Task.WhenAll(Say(brings), guest.Give(friend, toy, ToyHeight, Visit));
    }

    protected override async Task GoOn()
    {
        SoundLoader.PlaySfxFromKey(SE608_SoundKey.success_2);
        Node.Effect(Particles.Confetti, order: 60).PlayOnce();
        foreach (var one in new[] { friend, guest })
            one.State.Set(0, "clear", loop: true);
        await Task.WhenAll(Say(cheers), Pause(CheerSeconds));
        await base.GoOn();
    }

    /// <summary>They stand on the inner side of a place, where narrow screens show them, too; at the middle one not where the other one stands.</summary>
    private static int SideOf(HidingPlace place, HidingPlace other) => -MathF.Sign(MathF.Abs(place.Node.Position.X) > 1 ? place.Node.Position.X : other.Node.Position.X);

    /// <summary>One sees the toy first. The friend has gone before the guest comes: it can't see what becomes of its toy.</summary>
    private async Task PutAway()
    {
        await Pause(PlaySeconds);
        await first.Hide(friend, toy, ToyHeight, Visit);
        await Leave(friend, _side);
    }

    /// <summary>Out of the picture. Whoever comes back looks to the right again, as all do.</summary>
    private Task Leave(SkeletonRenderer one, float side)
    {
        one.Skeleton.ScaleX = 1;
        return one.Go(one.Node.Position with { X = side * Outside }, Gait.Run, Visit);
    }
}
