namespace Tovana.Contents.Logic.LC604;

/// <summary>Somebody takes the washing off the line. The child finds out which piece goes into which basket.</summary>
public sealed class LC604_Stage : SortStage<ShareData>
{
    protected override float SecondsAfterMistake => 0;

    protected override SortSounds Sounds { get; } =
        new(LC604_SoundKey.pororong, LC604_SoundKey.dragtouch, LC604_SoundKey.enterlaundromat_1, LC604_SoundKey.fail, LC604_SoundKey.stageclear);

    protected override void OnCreate()
    {
        base.OnCreate();
        // What falls beside makes the basket shake that doesn't want it.
        foreach (var choice in choices)
            choice.Get<LoosePiece>()!.Slipped += _ => Vessels.First(basket => !basket.things.Contains(choice)).Refuse();
    }
}
