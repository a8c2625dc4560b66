namespace Tovana.VaskLab;

/// <summary>How the lectures of this kind celebrate their end.</summary>
public static class VaskMainBaseParticleDefine
{
    /// <summary>One celebration by chance, anew each time; a few lectures always have the same.</summary>
    public static LectureStateCompleteTemp GET(string lectureCode) =>
        lectureCode == "MO616" ? LectureStateCompleteTempType.Temp1 : LectureStateCompleteTempType.AllTemp.ExPick();
}
