namespace Tovana.Contents.Coding.C0863;

/// <summary>What the dog does at one place of its course.</summary>
/// <param name="Thing">Stands on the sign at the end of the way.</param>
/// <param name="Moment">The point of its way at which the moment begins that counts, and which one sees slowly.</param>
/// <param name="Sound">The key of what is heard at that moment.</param>
internal sealed record Trick(Picture Thing, DogObstacle Obstacle, int Moment, string Sound)
{
    public static Trick Hurdles { get; } = new(DogSports.Hurdle, DogObstacle.ThreeHurdles, 5, C0863_SoundKey.C0863PawnJumping);

    public static Trick Tunnel { get; } = new(DogSports.Tunnel(), DogObstacle.Tunnel, 2, C0863_SoundKey.C0863PawnZigZag);

    public static Trick Poles { get; } = new(DogSports.Pole, DogObstacle.Poles, 3, C0863_SoundKey.C0863PawnZigZag);

    public static Trick Hoop { get; } = new(Things.Hoop(Colors.Red), DogObstacle.Hoop, 1, C0863_SoundKey.C0863PawnJumping);

    public static Trick Bridge { get; } = new(DogSports.Bridge(40), DogObstacle.Bridge, 3, C0863_SoundKey.C0863PawnZigZag);
}
