namespace Tovana.Contents.Logic.LR404;

/// <summary>Two instruments take turns, and one hears it. The child brings who plays next.</summary>
public sealed class LR404_Stage : RowStage<ShareData>, IShowsOnCard
{
    private const float NoteSeconds = 0.8f, PopSeconds = 0.35f, DanceSeconds = 1.5f, LastSeconds = 0.3f;

    public string told = "", fail = "", done = "";

    public ParticleSystem fx_music_note = null!;

    private LR404_Animal[] Band => [.. row.Things.Select(static thing => thing.Get<LR404_Animal>()).OfType<LR404_Animal>()];

    Node IShowsOnCard.OnCard => row.Things[^2];

    protected override string Taken => LR404_SoundKey.touch;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var animal in Band)
            animal.Node.IsSwitchedOn = false;
        foreach (var choice in choices)
        {
            var piece = choice.Get<RowPiece>()!;
            piece.JumpsHomeWhenWrong();
            choice.Get<LR404_Animal>()!.FloatsIn(piece);
        }
    }

    protected override async Task Appear()
    {
        await Say(IsFirstStage ? LR404_SoundKey.narr1 : "");
        foreach (var animal in Band)
        {
            animal.Node.PopUp(PopSeconds);
            await Pause(PopSeconds);
            animal.Play();
            await Pause(NoteSeconds - PopSeconds);
        }
        Array.ForEach(Band, animal => animal.LookAt(row.Marks[0]));
        Blink(LR404_SoundKey.blink, [.. row.Marks]).Forget();
        SoundLoader.PlaySfxFromKey(LR404_SoundKey.question1);
        await Explain(told, [.. Band.Select(static animal => animal.Node)]);
        await ShowChoices(LR404_SoundKey.examAppear);
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LR404_SoundKey.fail);
        choice.Get<LR404_Animal>()!.Act("wrong");
        await Say(fail);
    }

    /// <summary>Now one hears all of it.</summary>
    protected override async Task StageClear(Node choice)
    {
        HideOthers(choice);
        Array.ForEach(Band, static animal => animal.LookAt(null));
        SoundLoader.PlaySfxFromKey(LR404_SoundKey.charCorrect);
        await Pause(PopSeconds);
        foreach (var animal in Band)
        {
            animal.Play();
            await Pause(NoteSeconds / 2);
        }
        if (!IsLastStage)
            fx_music_note.Play();
        foreach (var animal in Band)
            animal.Act("dance", loop: true);
        await Say(done);
        SoundLoader.PlaySfxFromKey(LR404_SoundKey.succ);
        await Pause(IsLastStage ? LastSeconds : DanceSeconds);
        fx_music_note.Stop();
    }
}
