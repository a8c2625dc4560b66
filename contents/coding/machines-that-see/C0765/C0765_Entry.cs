namespace Tovana.Contents.Coding.C0765;

/// <summary>While the telephone rings there is no music: it begins with the call.</summary>
public sealed class C0765_Entry : PlavoFaceRecognition_Entry
{
    protected override void PlayBGM() { }
}
