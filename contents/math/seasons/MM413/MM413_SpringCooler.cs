namespace Tovana.Contents.Math.MM413.Scripts;

/// <summary>A sprinkler for the beds on its side of the garden. Each tap turns it on or off.</summary>
public sealed class MM413_SpringCooler : Component
{
    public MM413_Ground[] grounds = [];

    /// <summary>Who stands on its side, and gets wet.</summary>
    public SkeletonRenderer[] wettables = [];
    public ParticleSystem water = null!;

    public bool IsWorking { get; private set; }

    public void Switch()
    {
        IsWorking = !IsWorking;
        Node.Pulse(1.15f);
        SoundLoader.PlaySfxFromKey(IsWorking ? MM413_SoundKey.MM413_water_sprinkle_2 : MM413_SoundKey.mo523_03_dragtouch);
        if (!IsWorking)
        {
            water.Stop();
            return;
        }
        water.PlayOnce();
        foreach (var friend in wettables)
            friend.State.PlayOnce("surprise");
    }

    protected override void OnUpdate()
    {
        if (IsWorking)
            foreach (var ground in grounds)
                ground.Plant?.GrowUp(Game.Clock.Step);
    }
}
