namespace Tovana.Contents.Math.MM646.Scripts;

/// <summary>A pencil stands beside a ruler. The child reads how long it is, and types that.</summary>
public sealed class MM646_Stage3 : NumberStage
{
    /// <summary>Where the pencil stands, beside the ruler's zero.</summary>
    public Vector2 startLine;

    /// <summary>How large a centimetre is.</summary>
    public float unit;

    /// <summary>The line on which the pencil stands.</summary>
    public Node base0Line = null!;
    public Ruler ruler = null!;
    public LevelLine displayLine = null!;
    public ParticleSystem correctParticle = null!;

    private MM646_MeasurementObject _pencil = null!;

    private Vector2 Tip => startLine + new Vector2(0, answerNum * unit);

    protected override void OnCreate()
    {
        base.OnCreate();
        base0Line.LocalScale = new(0, 1, 1);
    }

    protected override async Task Run()
    {
        _pencil = ((MM646_ShareData)shareData!).PickRandomMeasurementObject();
        answerNum = _pencil.length;
        _pencil.Node.SetParent(Node);
        _pencil.Node.LocalPosition = new(startLine, 0);
        await Pause(1);
        SoundLoader.PlaySfxFromKey(MM646_SoundKey.mm646_line);
        await base0Line.ScaleTo(Vector3.One, 1).Finished(Visit);
        SoundLoader.PlaySfxFromKey(MM646_SoundKey.mm646_pung);
        PopUp(_pencil.Node);
        await Pause(0.6f);
        SoundLoader.PlaySfxFromKey(MM646_SoundKey.mm646_dot_line);
        var edge = ruler.At(answerNum).AsVector2();
        await displayLine.Draw(edge, Tip.X - edge.X + 60, 0.7f, Visit);
        BeginTask(task);
        await ShowKeypad();
        await ReadNumber();
        SoundLoader.PlaySfxFromKey(MM646_SoundKey.mm646_right_touch);
        await ruler.CountTo(answerNum, 0.16f, Visit);
        displayLine.Tell(Measures.Length(answerNum), Tip + new Vector2(230, 0), size: 1.6f);
        SoundLoader.PlaySfxFromKey(MM646_SoundKey.mm646_right_particle);
        correctParticle.PlayOnce(new(Tip, 0));
        await Say(_pencil.line);
        await Pause(0.6f);
        CompleteStage();
    }
}
