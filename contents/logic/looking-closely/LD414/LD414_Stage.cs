namespace Tovana.Contents.Logic.LD414;

/// <summary>A building machine has lost what it works with. With the right part it shows what it can do, and drives off.</summary>
public sealed class LD414_Stage : VehiclePartStage, IShowsOnCard
{
    /// <summary>What is heard while it works.</summary>
    public string work = "";

    Node IShowsOnCard.OnCard => hero.Node;

    protected override PartSounds Sounds { get; } =
        new(LD414_SoundKey.answerbuttonclick, LD414_SoundKey.vehicle_wrong, LD414_SoundKey.answermovecomplete, LD414_SoundKey.success);

    protected override string Taken => LD414_SoundKey.dragtouch;

    protected override bool PartsShine => true;

    protected override string Joy => "work";

    /// <summary>After the last one everybody celebrates.</summary>
    protected override bool IsShowered => !IsLastStage;

    protected override bool LastOneLeaves => true;

    protected override Task Come()
    {
        SoundLoader.PlaySfxFromKey(LD414_SoundKey.truckstartup);
        return base.Come();
    }

    protected override Task Enjoy()
    {
        SoundLoader.PlaySfxFromKey(work);
        return base.Enjoy();
    }
}
