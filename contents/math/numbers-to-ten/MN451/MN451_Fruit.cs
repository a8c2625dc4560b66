namespace Tovana.Contents.Math.MN451;

/// <summary>A fruit to paint with.</summary>
/// <param name="Node">Where the child chooses it.</param>
/// <param name="Picture">What it leaves on the number.</param>
/// <param name="Sound">The key of what is heard then.</param>
/// <param name="Juice">Splashes below the finger.</param>
public sealed record MN451_Fruit(Node Node, Picture Picture, string Sound, ParticleSystem Juice);
