namespace Tovana.Contents.Logic.LD414;

/// <summary>A building machine has lost what it works with. With the right part it shows what it can do, and drives off.</summary>
public sealed class LD414_Stage : VehiclePartStage, IShowsOnCard
{
    private const float WorkAfter = 1.25f, Away = 2400, AwaySeconds = 5.5f, NextSeconds = 2, LastSeconds = 0.5f;

    /// <summary>What is heard while it works.</summary>
    public string work = "";

    Node IShowsOnCard.OnCard => hero.Node;

    protected override float SecondsAfterMistake => 1.2f;

    protected override PartSounds Sounds { get; } =
        new(LD414_SoundKey.answerbuttonclick, LD414_SoundKey.fail, LD414_SoundKey.answermovecomplete, LD414_SoundKey.success);

    protected override string Taken => LD414_SoundKey.dragtouch;

    protected override float ShineSeconds => 1;

    protected override Vector2 Way => new(Away, 0);

    protected override void OnCreate()
    {
        base.OnCreate();
        OnlyShown.Add(places[0].Node, LD414_SoundKey.OnlyShadow);
    }

    /// <summary>The parts come while the driver still tells what is missing.</summary>
    protected override Task Come()
    {
        SoundLoader.PlaySfxFromKey(LD414_SoundKey.truckstartup);
        base.Come().Forget();
        return BringBench();
    }

    protected override Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LD414_SoundKey.vehicle_wrong);
        return base.Wrong(choice);
    }

    protected override void OnBeside()
    {
        SoundLoader.PlaySfxFromKey(LD414_SoundKey.vehicle_wrong);
        base.OnBeside();
    }

    /// <summary>It begins to work while its part is still praised.</summary>
    protected override Task Complete(PartPlace place)
    {
        Work().Forget();
        return Task.CompletedTask;
    }

    /// <summary>The next one comes while it is still on its way, and the last one drives on while everybody celebrates.</summary>
    protected override Task Leave()
    {
        SoundLoader.PlaySfxFromKey(byeBye);
        if (IsLastStage)
            driver.State.PlayOnce("greeting");
        else
            Shower();
        DriveOff(AwaySeconds, Ease.Linear);
        return Pause(IsLastStage ? LastSeconds : NextSeconds);
    }

    private async Task Work()
    {
        await Pause(WorkAfter);
        SoundLoader.PlaySfxFromKey(work);
        hero.State.Set(0, "work", loop: true);
    }
}
