namespace Tovana.Contents.Exp.E1163;

/// <summary>What the car can be told to do.</summary>
public enum InputType
{
    Left,
    Right,
    Sound,
    Effect,
    Stop,
}
