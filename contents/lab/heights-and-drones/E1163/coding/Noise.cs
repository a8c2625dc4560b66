namespace Tovana.Contents.Exp.E1163;

/// <summary>The noises that the car can make.</summary>
public enum Noise
{
    Rooster,
    Sheep,
    Horse,
    Cash,
}
