namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>A first traveller cuts off some of the things in a field. The child leads a second one through the rest, and splits it in two.</summary>
public sealed class RouteStage : GroupsStage
{
    private const int CutOff = 2;
    private const float TurnSeconds = 0.06f, TellSeconds = 2;

    public Traveller first = null!;
    public Vector2[] firstWay = [];
    public Crossings crossings = null!;
    public SpriteRenderer[] things = [];

    /// <summary>What becomes of the things: left of the child's way, right of it, and cut off before.</summary>
    public Picture[] looks = [];

    /// <summary>Where the travellers go in the end.</summary>
    public Vector2 away;

    /// <summary>The key of what is said when the first traveller has passed.</summary>
    public string cut = "";

    private SpriteRenderer[] _rest = [];
    private int _refused;

    protected override bool IsSplit => true;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var tag in tags)
            tag.Node.IsSwitchedOn = false;
        crossings.Sent += Hit;
        crossings.Refused += PointToArrows;
        crossings.Arrived += () => Split().Forget();
    }

    protected override async Task Run()
    {
        await Task.WhenAll(Explain(story, total.Node), ShowFirstWay());
        _rest = [.. things.Where(thing => first.IsRightOf(thing.Node.LocalPosition.AsVector2()))];
        await Turn(things.Except(_rest), CutOff);
        tags[CutOff].Node.IsSwitchedOn = true;
        tags[CutOff].Show(things.Length - _rest.Length);
        first.Leave(away).Forget();
        TellAndAsk(cut, task);
        crossings.ShowWays();
    }

    /// <summary>The first one drives as soon as one has heard of both.</summary>
    private async Task ShowFirstWay()
    {
        await Pause(TellSeconds);
        foreach (var place in firstWay)
            await first.Go(place);
    }

    /// <summary>Whoever pushes it again where no way leads hears what is easier.</summary>
    private void PointToArrows()
    {
        if (++_refused % 2 == 0)
            SoundLoader.PlayFromKeyIfNotSaying(Routes_SoundKey.ByArrow);
        else
            AskShortly();
    }

    private async Task Split()
    {
        CloseTurn();
        var left = _rest.Where(thing => crossings.traveller.IsRightOf(thing.Node.LocalPosition.AsVector2())).ToArray();
        crossings.traveller.Leave(away).Forget();
        await Turn(left, 0);
        await Turn(_rest.Except(left), 1);
        await Finish(left.Length, _rest.Length - left.Length, things.Length - _rest.Length);
    }

    /// <summary>Things of one group change one after the other.</summary>
    private async Task Turn(IEnumerable<SpriteRenderer> group, int look)
    {
        SoundLoader.PlaySfxFromKey(Routes_SoundKey.turn);
        foreach (var thing in group)
        {
            thing.Sprite = new Sprite(looks[look]) { PixelsPerUnit = thing.Sprite!.PixelsPerUnit };
            thing.Node.Pulse(1.25f);
            await Pause(TurnSeconds);
        }
    }
}
