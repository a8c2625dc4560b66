namespace Tovana.Contents.Social.SE613;

/// <summary>
/// Friends want to ride, and there are just enough tickets. Whoever gets one that another friend needs gives it back, which is a mistake as soon as
/// somebody has a ticket; at last all of them ride.
/// </summary>
public sealed class SE613_Stage : StageBase, IShowsOnCard
{
    private const float HopHeight = 140, HopSeconds = 0.6f, BackHeight = 200, BackSeconds = 0.5f, SizeInHand = 0.88f, NearSeconds = 1, NearSize = 0.92f, RideSeconds = 5, FadeSeconds = 0.3f, LookSeconds = 0.8f;

    private const int RidesToHit = 2;

    private static readonly Vector2 s_near = new(0, -40);

    private ParticleSystem _stars = null!;

    public SE613_Rider[] riders = [];
    public SE613_Ticket[] tickets = [];
    public Carousel carousel = null!;
    public string task = "", end = "";

    /// <summary>Who lets the others get in first, and says so.</summary>
    public (SE613_Rider Rider, string Line) polite;

    Node IShowsOnCard.OnCard => riders[0].Node;

    protected override async Task Run()
    {
        await Pause(LookSeconds);
        foreach (var rider in riders)
        {
            rider.Wish();
            await Explain(rider.Lines.Wish, rider.Wishes);
        }
        foreach (var ticket in tickets)
        {
            SoundLoader.PlaySfxFromKey(SE613_SoundKey.ticket);
            ticket.Node.ExFadeActive(true, FadeSeconds);
        }
        GiveTask(task);
        // Nobody has seen yet how a ticket is given.
        if (IsFirstStage)
            ShowHow();
    }

    protected override void OnCreate()
    {
        _stars = Node.Effect(Particles.Stars, order: 90);
        tickets.Select(static ticket => ticket.Node).ToArray().ChangePlaces();
        foreach (var ticket in tickets)
        {
            ticket.Node.IsSwitchedOn = false;
            ticket.Dropped += drop => Judge(drop).Forget();
            ticket.ChangesInHand(SizeInHand);
        }
        WhenPulled(carousel.Node, static () => SE613_SoundKey.tickets_first);
        foreach (var rider in riders)
        {
            WhenPulled(rider.Node, () => rider.Ticket is null ? SE613_SoundKey.tickets_first : SE613_SoundKey.keeps);
            rider.Hand.Takes = piece => piece is SE613_Ticket ticket && rider.Likes.Contains(ticket.Color)
                && CanAllRide([.. riders.Where(other => other != rider && other.Ticket is null)], [.. Left.Where(other => other != ticket)]);
        }
    }

    protected override bool RepeatsExample => IsFirstStage;

    protected override bool CountsSlips => true;

    protected override float SecondsAfterMistake => 0;

    /// <summary>In the first rides a ticket that is let go beside everybody was given to nobody, and that is a mistake.</summary>
    private bool HasToHit => Index < RidesToHit;

    /// <summary>The tickets that nobody has yet.</summary>
    private IEnumerable<SE613_Ticket> Left => tickets.Where(ticket => !Array.Exists(riders, rider => rider.Ticket == ticket));

    private static bool CanAllRide(SE613_Rider[] riders, SE613_Ticket[] tickets) =>
        riders is not [var first, .. var others] || tickets.Any(ticket => first.Likes.Contains(ticket.Color) && CanAllRide(others, [.. tickets.Where(other => other != ticket)]));

    /// <summary>Nobody gets in without a ticket, and nobody gives one away again: whoever pulls at what stays where it is hears why.</summary>
    private void WhenPulled(Node thing, Func<string> why) => thing.Add<DragEventObject>(pull =>
    {
        pull.BeginDragPredicate += (_, _) => Interact is { CanInteractAndNotInteracting: true };
        pull.OnBeginDragEvent += (_, _) =>
        {
            Interact!.ClickInteraction();
            SoundLoader.PlayFromKey(why());
        };
    });

    private async Task Judge(Drop drop)
    {
        var (rider, ticket) = (Array.Find(riders, rider => rider.Hand == drop.Place), (SE613_Ticket)drop.Piece);
        if (rider is null || (!drop.IsRight && rider.Ticket is not null))
        {
            SoundLoader.PlaySfxFromKey(rider is null && !HasToHit ? SE613_SoundKey.back : SE613_SoundKey.wrong);
            if (rider is not null || HasToHit)
                await MissAndReply(rider is null ? "" : SE613_SoundKey.has_one);
            return;
        }
        CloseTurn();
        if (drop.IsRight)
        {
            Hit();
            SoundLoader.PlaySfxFromKey(SE613_SoundKey.give);
            await Pause(0.25f);
            _stars.PlayOnce(ticket.Node.Position);
            rider.Keep();
            if (riders.All(static rider => rider.Ticket is not null))
            {
                SoundLoader.PlaySfxFromKey(SE613_SoundKey.all);
                await Ride();
                return;
            }
            OpenTurn(task);
        }
        else
        {
            var isForOthers = rider.Likes.Contains(ticket.Color);
            // As long as nobody has chosen, that is no mistake.
            var isEarly = isForOthers && Array.TrueForAll(riders, static other => other.Ticket is null);
            SoundLoader.PlaySfxFromKey(isEarly ? SE613_SoundKey.back : SE613_SoundKey.wrong);
            ticket.Node.PunchPlace(new(0, BackHeight), BackSeconds, swings: 1, elasticity: 0);
            rider.Figure.State.PlayOnce(isForOthers ? "give" : "refusal");
            await (isEarly ? Reply(() => Say(rider.WhyNot(ticket))) : MissAndReply(rider.WhyNot(ticket)));
            // Whoever has taken something else meanwhile has an answer of its own; and who leaves a cup to somebody doesn't wish for it again.
            if ((isForOthers && !isEarly) || Interact is not { CanInteractAndNotInteracting: true } || SoundManager.Instance.IsPlayingNar)
                return;
            // It still has its wish.
            rider.Figure.State.PlayOnce("greeting");
            await GoOn(() => Explain(rider.Lines.Wish, rider.Wishes));
        }
    }

    /// <summary>Everybody gets into the cup of its ticket, and round they go.</summary>
    private async Task Ride()
    {
        foreach (var rider in riders)
            rider.Bubble.ExFadeActive(false, FadeSeconds);
        polite.Rider.Figure.State.PlayOnce("give");
        await Say(polite.Line);
        foreach (var rider in riders.OrderBy(rider => rider == polite.Rider))
        {
            rider.Figure.Hold(null);
            SoundLoader.PlaySfxFromKey(SE613_SoundKey.hop);
            var seat = Array.FindIndex(tickets, ticket => ticket == rider.Ticket);
            rider.Figure.State.PlayOnce("jump");
            await rider.Figure.Node.JumpTo(carousel.Seats[seat].Position, HopHeight, HopSeconds).Finished(Visit);
            carousel.Take(rider.Figure.Node, seat);
        }
        carousel.Node.ScaleTo(NearSize, NearSeconds);
        await carousel.Node.MoveTo(s_near, NearSeconds).Finished(Visit);
        SoundLoader.PlaySfxFromKey(SE613_SoundKey.ride);
        var round = carousel.Go(1.5f, RideSeconds);
        SoundLoader.PlaySfxFromKey(SE613_SoundKey.joy);
        await Task.WhenAll(Say(end), round);
        CompleteStage();
    }
}
