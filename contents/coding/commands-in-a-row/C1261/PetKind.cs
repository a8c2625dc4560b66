namespace Tovana.Contents.Coding.C1261;

public enum PetKind
{
    Dog,
    Cat,
}
