namespace Tovana.Contents.Math.MM642.Scripts;

/// <summary>Small things are laid on a ruler. Afterwards they lie behind it, each with its length.</summary>
public sealed class MM642_Stage : MM642_MeasuringStage
{
    private const float CountSeconds = 0.55f, AwaySeconds = 0.6f, SizeBehind = 0.42f, ZeroLine = 130;

    /// <summary>So far above or below the zero a thing still lies on the ruler.</summary>
    private const float OnRuler = 150;

    /// <summary>Where they lie in the end.</summary>
    public Vector2[] places = [];
    public SkeletonRenderer[] friends = [];

    protected override float Focus => -100;

    protected override void OnCreate()
    {
        foreach (var thing in dragObjects)
            thing.Node.IsSwitchedOn = false;
    }

    protected override void Offer(MM642_DragObject thing)
    {
        SoundLoader.PlaySfxFromKey(MM642_SoundKey.MM413_pluck_4);
        PopUp(thing.Node);
        // Each begins there.
        if (thing == dragObjects[0] && ruler.At(0).AsVector2() is var zero)
            Node.AddEndLine(zero + new Vector2(0, ZeroLine), zero.Y, order: 12);
    }

    protected override async Task Measure(MM642_DragObject thing)
    {
        await ruler.CountTo(thing.cm, CountSeconds, Visit, static number => SpokenNumber.Say(number));
        SoundLoader.PlaySfxFromKey(MM642_SoundKey.c0561_heart_03);
        correct.PlayOnce(ruler.At(thing.cm));
        await Explain(thing.answer, thing.Node);
        await PutBehind(thing);
    }

    protected override async Task Finish()
    {
        await Explain(closing, ByLength.First().Node, ByLength.Last().Node);
        foreach (var friend in friends)
            friend.State.Set(0, "clear", loop: true);
        SoundLoader.PlaySfxFromKey(MM642_SoundKey.mn401_02_stageclear);
        correct.PlayOnce();
        await Pause(2);
    }

    /// <summary>Many lay a thing anywhere along the ruler, or with its other end at the zero.</summary>
    protected override string WhyNotThere(Drop drop)
    {
        var (beside, length) = (drop.Piece.Node.Position - ruler.At(0), ((MM642_DragObject)drop.Piece).cm * ruler.Look.Apart);
        return MathF.Abs(beside.Y) > OnRuler ? "" : beside.X > -length / 2 ? MM642_SoundKey.FromZero : MM642_SoundKey.OtherEnd;
    }

    private async Task PutBehind(MM642_DragObject thing)
    {
        var place = places[Array.IndexOf(dragObjects, thing)];
        ruler.Glow(-1);
        StepBack().Forget();
        thing.MoveOn();
        thing.Enabled = false;
        thing.Node.ScaleTo(SizeBehind, AwaySeconds);
        var length = thing.cm * ruler.Look.Apart * SizeBehind;
        await thing.Node.MoveTo(new Vector3(place.X - (length / 2), place.Y, 0), AwaySeconds).Finished(Visit);
        LevelLine.Add(Node, Colors.Red, order: 30).Tell(Measures.Length(thing.cm), place + new Vector2(0, -48), 0.8f);
    }
}
