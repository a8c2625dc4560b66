namespace Tovana.Contents.Coding.C1065;

/// <summary>What is in the digger's way.</summary>
public enum C1065ObjectType
{
    Soil,
    Rock,
}
