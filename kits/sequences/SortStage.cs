namespace Tovana.Modules.Common.Sequences;

/// <summary>
/// Things are sorted into a box, a machine or several of them. First some go in by themselves, so that one sees what belongs there; then the child
/// brings the others. Each of these parts can be told in another way.
/// </summary>
/// <typeparam name="TShare">What all stages of the lecture share.</typeparam>
public abstract class SortStage<TShare> : VaskStageBase<TShare> where TShare : class
{
    private const float LeastSeconds = 0.6f, ApartSeconds = 0.3f, Glad = 1.08f;

    private SortPlace _asked = null!;
    private ParticleSystem _joy = null!, _right = null!;

    /// <summary>Who looks on, and is glad or shakes its head. Null where nobody does.</summary>
    public SkeletonRenderer? hero;

    /// <summary>What is said at first, while the examples go in, as the task, and when all is sorted.</summary>
    public string hi = "", look = "", question = "", smile = "";

    /// <summary>
    /// The keys of what is said about a thing when it lies inside, where each has a line of its own; the child needn't listen to the end.
    /// Why one belongs elsewhere may have such a line, too: <see cref="SequenceStage{TShare}.reasons"/>.
    /// </summary>
    public Dictionary<Node, string> remarks = [];

    /// <summary>Effects that are heard from the friend now and then while the child thinks.</summary>
    public string[] sighs = [];

    protected abstract SortSounds Sounds { get; }

    protected IEnumerable<SortPlace> Vessels => places.Cast<SortPlace>();

    /// <summary>Adds a place, what the child brings there, and what goes in by itself before.</summary>
    /// <param name="wrong">What is said when something else is brought there.</param>
    public void AddPlace(SortPlace place, string wrong, Node[] things, params Node[] examples)
    {
        (place.wrong, place.things, place.examples) = (wrong, things, examples);
        places.Add(place);
        choices.AddRange(things);
    }

    protected SortStage() => isOnlyCarried = true;

    protected override void OnCreate()
    {
        base.OnCreate();
        (_right, _joy) = (Node.Effect(Particles.Burst), Node.Effect(Particles.Clear));
        _asked = Vessels.First();
        foreach (var vessel in Vessels)
            vessel.Received += _ => _asked = vessel;
        foreach (var choice in choices)
            choice.Get<LoosePiece>()!.OnBeginDragEvent += (_, _) => SoundLoader.PlaySfxFromKey(Sounds.Take);
    }

    protected sealed override async Task Appear()
    {
        await Come();
        await ShowExamples();
        Ask();
        await Offer();
        if (hero is not null)
            Sigh(hero, sighs).Forget();
    }

    protected sealed override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Wrong);
        Act("wrong");
        _asked.Refuse();
        var reason = Say(WhyNot(choice));
        _asked.Speak();
        await reason;
    }

    protected sealed override async Task Correct(Node choice)
    {
        await Welcome(choice);
        if (remarks.TryGetValue(choice, out var remark))
            await Say(remark);
        else
            shareData?.MindSet?.Praise();
    }

    protected sealed override async Task StageClear(Node choice)
    {
        ClearAway(choices.Where(static other => other.Get<LoosePiece>()!.Place is null));
        await Welcome(choice);
        await Say(LastRemark(choice));
        await Enjoy();
        await Leave();
    }

    /// <summary>It is seen and heard that nothing belongs there, though that is no mistake.</summary>
    protected override void OnBeside()
    {
        SoundLoader.PlaySfxFromKey(Sounds.Wrong);
        Act("wrong");
    }

    /// <summary>The key of why a thing doesn't belong where it was brought.</summary>
    protected virtual string WhyNot(Node choice) => reasons.GetValueOrDefault(choice, _asked.WhyNot(choice));

    /// <summary>Somebody says hello; what is needed comes.</summary>
    protected virtual Task Come()
    {
        Act("greeting");
        return Say(hi);
    }

    /// <summary>Something goes by itself to where it belongs.</summary>
    protected virtual Task ShowExample(Node example, SortPlace place) => TakeIn(example, place);

    /// <summary>What is to be sorted comes, while the task is said.</summary>
    protected virtual Task Offer() => ShowChoices(Sounds.Choice);

    /// <summary>Somebody begins to say what is to be done.</summary>
    protected virtual void Ask() => BeginTask(question);

    /// <summary>What one has brought is inside. Where it can be heard there, nobody speaks before that is over.</summary>
    protected virtual Task Settled() => Task.CompletedTask;

    /// <summary>The key of what is said about the last thing, before all are glad.</summary>
    protected virtual string LastRemark(Node choice) => remarks.GetValueOrDefault(choice, "");

    /// <summary>What belongs nowhere goes.</summary>
    protected virtual void ClearAway(IEnumerable<Node> rest)
    {
        foreach (var thing in rest)
            thing.ExFadeActive(false, 0.5f);
    }

    /// <summary>All is sorted.</summary>
    protected virtual Task Enjoy()
    {
        SoundLoader.PlaySfxFromKey(Sounds.Done);
        Act("clear");
        _joy.PlayOnce();
        return Task.WhenAll(Say(smile), Rejoice());
    }

    /// <summary>What goes away before the next stage. By itself all stays.</summary>
    protected virtual Task Leave() => Task.CompletedTask;

    /// <summary>Does something once, and rests again.</summary>
    protected void Act(string animation) => hero?.State.PlayOnce(animation);

    /// <summary>They go in one after the other, spread over the line that tells of them.</summary>
    private async Task ShowExamples()
    {
        var examples = Vessels.SelectMany(static vessel => vessel.examples, static (vessel, example) => (vessel, example)).ToArray();
        if (examples.Length == 0)
            return;
        var seconds = SoundLoader.PlayFromKey(look);
        foreach (var (vessel, example) in examples)
        {
            ShowExample(example, vessel).Forget();
            await Pause(MathF.Max(seconds / examples.Length, LeastSeconds));
        }
    }

    /// <summary>The places are glad one after the other.</summary>
    private async Task Rejoice()
    {
        foreach (var vessel in Vessels)
        {
            vessel.Rejoice();
            await Pause(ApartSeconds);
        }
    }

    private async Task Welcome(Node choice)
    {
        Act("clap");
        var place = (SortPlace)choice.Get<LoosePiece>()!.Place!;
        await TakeIn(choice, place);
        await Settled();
    }

    private async Task TakeIn(Node thing, SortPlace place)
    {
        SoundLoader.PlaySfxFromKey(Sounds.In);
        await place.TakeIn(thing);
        place.Node.Pulse(Glad);
        _right.PlayOnce(place.Node.Position);
    }
}
