namespace Tovana.Contents.Math.MO418;

/// <summary>A customer comes with some balloons and wants five. Vovev holds up one after the other, and the child brings them over.</summary>
public sealed class MO418_Stage : BringingStage
{
    /// <summary>The name of a string.</summary>
    internal const string String = "string";

    private const float FarAway = 900, SecondsOfANumber = 0.45f;

    public SkeletonRenderer seller = null!;

    /// <summary>From the customer's hand to each of the five balloons.</summary>
    public Node[] strings = [];

    /// <summary>How many balloons the customer had.</summary>
    public Node hadSign = null!;

    /// <summary>The keys of what is said: when the first customer comes, then by the customer, and about both numbers at the end.</summary>
    public string opening = "", request = "", fail = "", had = "", got = "", thanks = "";

    protected override (string Taken, string Back, string Lies) Sounds => (MO418_SoundKey.mo503_03_touch, MO418_SoundKey.mo523_02_back_02_01, MO418_SoundKey.mn509_02_objectdrop);

    protected override float OfferAfter => 1;

    protected override string OfferSound => MO418_SoundKey.mn406_03_balloonup;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var hidden in strings.Skip(Goal.before).Concat([total, hadSign, Goal.Sign]))
            hidden.IsSwitchedOn = false;
        Goal.Node.LocalPosition -= new Vector3(FarAway, 0, 0);
    }

    protected override async Task Run()
    {
        await Task.WhenAll(Say(opening), WalkIn());
        if (IsFirstStage)
            await Pause(2);
        SoundLoader.PlaySfxFromKey(MO418_SoundKey.mn607_08_pop);
        PopUp(total);
        Goal.friend!.State.PlayOnce("greeting");
        await Say(request);
        Offer();
        GiveTask(task);
    }

    protected override void Welcome(LoosePiece piece, Share share)
    {
        base.Welcome(piece, share);
        piece.Node.ExFindChildBfs(String)!.IsSwitchedOn = false;
        strings[share.before + share.place.Pieces.Count - 1].IsSwitchedOn = true;
    }

    protected override void Refuse(Drop drop)
    {
        seller.State.PlayOnce("wrong");
        Goal.friend!.State.PlayOnce("wrong");
        // Whoever encourages the child may finish.
        SoundLoader.PlayFromKeyIfNonePlaying(fail);
    }

    protected override async Task Finish()
    {
        await Pause(0.5f);
        PopUp(hadSign);
        await Say(had);
        PopUp(Goal.Sign);
        await Say(got);
        await Task.WhenAll(Explain(sum, hadSign, Goal.Sign, total), Light(hadSign, Goal.Sign, total));
        seller.State.Set(0, "clear", loop: true);
        Goal.friend!.State.Set(0, "clear", loop: true);
        await Say(thanks);
        if (!IsLastStage)
            await RingOut(MO418_SoundKey.mn401_02_stageclear);
    }

    /// <summary>Each number gets a colour when it is said.</summary>
    private async Task Light(params Node[] signs)
    {
        foreach (var number in signs.Select(static sign => sign.Find<TextRenderer>()!))
        {
            number.Style = number.Style with { Color = Colors.Red };
            await Pause(SecondsOfANumber);
        }
    }

    /// <summary>As long as one hears who comes to the stall.</summary>
    private float WalkSeconds => IsFirstStage ? 3 : 1.8f;

    /// <summary>The customer has come by bus.</summary>
    private async Task WalkIn()
    {
        SoundLoader.PlaySfxFromKey(MO418_SoundKey.mm605_busride_1);
        await Pause(0.8f);
        var customer = Goal.friend!;
        customer.State.Set(0, "walk", loop: true);
        Goal.Node.MoveBy(new(FarAway, 0), WalkSeconds).Ease(Ease.OutQuad);
        for (var i = 0; i < 3; i++)
        {
            SoundLoader.PlaySfxFromKey(MO418_SoundKey.mo440_03_footstepsingle);
            await Pause(WalkSeconds / 3);
        }
        customer.State.Set(0, "idle", loop: true);
    }
}
