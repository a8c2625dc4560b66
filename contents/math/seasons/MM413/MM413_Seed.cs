namespace Tovana.Contents.Math.MM413.Scripts;

/// <summary>A bag of seeds that never runs out.</summary>
public sealed class MM413_Seed : StretchingPiece
{
    /// <summary>What grows out of it, by its number in <see cref="GardenPlants.All"/>.</summary>
    public int plantType;

    protected override Vector3 MostStretch => new(0, 0.5f, 0);

    protected override void OnCreate()
    {
        base.OnCreate();
        Settled += () =>
        {
            var ground = Place!.Node.Get<MM413_Ground>()!;
            GoHome().Forget();
            ground.Sow(plantType);
        };
    }

    protected override void ComeOut() => SoundLoader.PlaySfxFromKey(MM413_SoundKey.mo523_03_dragtouch);
}
