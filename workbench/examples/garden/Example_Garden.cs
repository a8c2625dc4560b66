namespace Tovana.SchoolDebug.Examples.Garden;

/// <summary>What is said in the garden.</summary>
public sealed class Example_Garden : PabboOpenWorldLecture
{
    protected override string Intro => TT464_SoundKey.Task;

    protected override string AllPlanted => TT464_SoundKey.InBloom;
}
