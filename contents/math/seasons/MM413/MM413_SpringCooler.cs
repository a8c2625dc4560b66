namespace Tovana.Contents.Math.MM413.Scripts;

/// <summary>A sprinkler for the beds on its side of the garden. Each tap turns it on or off.</summary>
public sealed class MM413_SpringCooler : Component
{
    public MM413_Ground[] grounds = [];
    public ParticleSystem water = null!;

    public bool IsWorking { get; private set; }

    /// <summary>Whether a plant that it reaches still has to grow.</summary>
    public bool IsNeeded => !IsWorking && HasThirsty;

    /// <summary>Whether it goes on and on, though nothing there needs water any more.</summary>
    public bool IsForgotten => IsWorking && !HasThirsty;

    private bool HasThirsty => Array.Exists(grounds, static ground => ground.Plant is { IsGrowComplete: false });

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
    }

    /// <summary>Whether whoever stands there gets wet: it reaches all of its half of the garden.</summary>
    public bool Wets(Vector3 feet) => IsWorking && (feet.X < Node.Parent!.Position.X) == (Node.LocalPosition.X < 0);

    protected override void OnUpdate()
    {
        if (IsWorking)
            foreach (var ground in grounds)
                if (ground.Plant is { Node.IsSwitchedOn: true } plant)
                    plant.GrowUp(Game.Clock.Step);
    }
}
