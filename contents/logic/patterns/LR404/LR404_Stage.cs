namespace Tovana.Contents.Logic.LR404;

/// <summary>Two instruments take turns, and one hears it. The child brings who plays next.</summary>
public sealed class LR404_Stage : RowStage<ShareData>, IShowsOnCard
{
    private const float NoteSeconds = 0.8f, PopSeconds = 0.35f, ComesAfter = 0.5f, FirstAfter = 0.2f, PlaysAfter = 0.9f, FadeSeconds = 1, LookSeconds = 2, OwnAfter = 0.5f, ComeSeconds = 0.5f, ListenSeconds = 1.2f, DanceSeconds = 2, LastSeconds = 0.3f;

    public string told = "", fail = "", done = "";

    public ParticleSystem fx_music_note = null!;

    private LR404_Animal[] Band => [.. row.Things.Select(static thing => thing.Get<LR404_Animal>()).OfType<LR404_Animal>()];

    Node IShowsOnCard.OnCard => row.Things[^2];

    protected override string InRow => LR404_SoundKey.inBand;

    protected override string Taken => LR404_SoundKey.touch;

    protected override float TapFlightSeconds => 0.5f;

    protected override float ChoicesApart => 0;

    protected override float RestSeconds => ComeSeconds;

    public LR404_Stage() => isOnlyCarried = false;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var animal in Band)
        {
            animal.Node.IsSwitchedOn = false;
            // Whoever isn't sure hears once more how it sounds.
            animal.Node.Add<PointerDownTrigger>().Events.Where(_ => Interact is { CanInteractAndNotInteracting: true }).Subscribe(_ => animal.Play());
        }
        foreach (var choice in choices)
        {
            var piece = choice.Get<RowPiece>()!;
            piece.JumpsHomeWhenWrong();
            choice.Get<LR404_Animal>()!.FloatsIn(piece);
        }
    }

    protected override async Task Appear()
    {
        Say(IsFirstStage ? LR404_SoundKey.narr1 : "").Forget();
        await Pause(ComesAfter);
        foreach (var (i, animal) in Band.Index())
        {
            Enter(animal, i == 0 ? FirstAfter : 0).Forget();
            await Pause(NoteSeconds);
        }
        await Pause(LookSeconds);
        Array.ForEach(Band, animal => animal.LookAt(row.Marks[0]));
        Blink(LR404_SoundKey.blink, [.. row.Marks]).Forget();
        SoundLoader.PlaySfxFromKey(LR404_SoundKey.question1);
        SoundLoader.PlaySfxFromKey(LR404_SoundKey.question2);
        await Explain(told, [.. Band.Select(static animal => animal.Node)]);
        SoundLoader.PlaySfxFromKey(LR404_SoundKey.examAppear);
        await ShowChoices("");
        Sigh(() => Band.ExPick().Act("curious")).Forget();
    }

    protected override void Enter(Node choice) => choice.ExFadeActive(true, ComeSeconds);

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LR404_SoundKey.fail);
        choice.Get<LR404_Animal>()!.Act("wrong");
        await Say(fail);
    }

    /// <summary>First its own note, and then one hears all of it.</summary>
    protected override async Task StageClear(Node choice)
    {
        Array.ForEach(Band, static animal => animal.LookAt(null));
        SoundLoader.PlaySfxFromKey(LR404_SoundKey.charCorrect);
        await Pause(OwnAfter);
        choice.Get<LR404_Animal>()!.Play();
        await Pause(ListenSeconds);
        foreach (var animal in Band)
        {
            animal.Play();
            await Pause(NoteSeconds / 2);
        }
        foreach (var animal in Band)
            animal.Act("dance", loop: true);
        await Say(done);
        SoundLoader.PlaySfxFromKey(LR404_SoundKey.succ);
        if (IsLastStage)
        {
            await Pause(LastSeconds);
            return;
        }
        fx_music_note.Play();
        await Pause(DanceSeconds - FadeSeconds);
        HideOthers(choice, FadeSeconds);
        foreach (var animal in Band)
            animal.Node.ExFadeActive(false, FadeSeconds);
        await Pause(FadeSeconds);
        fx_music_note.Stop();
    }

    /// <summary>One sees first who it is, and then hears it.</summary>
    private async Task Enter(LR404_Animal animal, float after)
    {
        await Pause(after);
        animal.Node.PopUp(PopSeconds);
        await Pause(PlaysAfter - after);
        animal.Play();
    }
}
