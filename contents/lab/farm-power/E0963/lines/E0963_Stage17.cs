namespace Tovana.Contents.Exp.E0963;

/// <summary>It is night. The child draws the lines that bring electricity from the gas factory to three houses.</summary>
public sealed class E0963_Stage17 : StageBase, IShowsOnCard
{
    private const float LookSeconds = 1.2f, GoneSeconds = 0.5f, PartySeconds = 1.5f;

    /// <summary>A stroke to each house. The second and the third begin where the line forks.</summary>
    public TraceInput inputContainer = null!;
    public IReadOnlyList<FarmHouse> houses = [];
    public ParticleSystem arriveParticle = null!, completeParticle = null!;

    private int _arriveCount;

    Node? IShowsOnCard.OnCard => houses[0].Node;

    protected override void OnCreate()
    {
        inputContainer.Sing(E0963_SoundKey.e0263_09_marimba);
        var strokes = inputContainer.GeometryContainer.Strokes;
        // Whoever pulls it to another house hears where it goes.
        inputContainer.OnGeometryCancel += () => SoundLoader.PlayFromKeyIfNotSaying(s_ways[_arriveCount]);
        // The spark waits where it was let go, and some look for it where it began.
        inputContainer.OnDownWrongArea += () => inputContainer.Call(s_ways[_arriveCount]);
        for (var i = 0; i < houses.Count; i++)
        {
            var house = houses[i];
            inputContainer.OnReach((strokes.Take(i + 1).Sum(static stroke => stroke.Length) - 1) / inputContainer.GeometryContainer.Length, () => OnArriveHouse(house));
        }
    }

    private static readonly string[] s_ways = [E0963_SoundKey.DrawTheLines_Short, E0963_SoundKey.FirstHouse_Short, E0963_SoundKey.SecondHouse_Short];

    protected override async Task Run()
    {
        GiveTask(E0963_SoundKey.DrawTheLines);
        ShowHow();
        await Wait.Until(() => _arriveCount == houses.Count, Visit);
        CloseTurn();
        Hit();
        inputContainer.TracePainter.BrushObject.IsSwitchedOn = false;
        await Pause(LookSeconds);
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.mn509_01_clear);
        completeParticle.PlayOnce();
        await Say(E0963_SoundKey.AllLit);
        await Pause(PartySeconds);
        SoundLoader.StopBGM(0.5f);
        CompleteStage();
    }

    private void OnArriveHouse(FarmHouse house)
    {
        _arriveCount++;
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.d0262_04_smalldown);
        arriveParticle.PlayOnce(house.Node.Position);
        house.LightUp();
        if (_arriveCount == houses.Count)
            return;
        // The line forks, and each end looks alike.
        var next = _arriveCount == 1 ? E0963_SoundKey.FirstHouse : E0963_SoundKey.SecondHouse;
        GiveTask(next);
        ReturnSpark().Forget();
    }

    /// <summary>It has gone into the house, and comes again where the line forks.</summary>
    private async Task ReturnSpark()
    {
        var spark = inputContainer.TracePainter.BrushObject.Find<SpriteRenderer>()!;
        spark.Enabled = false;
        await Pause(GoneSeconds);
        spark.Enabled = true;
        spark.Node.PopUp();
    }
}
