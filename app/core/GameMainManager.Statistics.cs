/*
 * Tells the host's statistics when a lecture starts, when it ends and what the child then chose.
 * StartLecture raises CurrentLecturePlayId before TellStart reads it, and the later events carry
 * the same number, which ties them together. CompleteLecture sets the duration before it calls
 * TellEnd, and clears the incomplete stage only afterwards, because its retries are counted here.
 */
using Tovana.Common.Script.Manager.FirebaseAnalytics;
using Tovana.Common.Script.Manager.FirebaseAnalytics.EventParam;

namespace Tovana.Common.Script.Manager;

/// <content>Tells the host's statistics how lectures are played.</content>
public sealed partial class GameMainManager
{
    /// <summary>
    /// Null for a scene of type None, the same test by which StartLecture counts, so a start or end
    /// is told only for a counted play.
    /// </summary>
    private static SceneDataInfo? PlayedLecture =>
        Data.CurrentSceneDataInfo is { } scene && scene.GetSceneDataType() != SceneDataType.None ? scene : null;

    private void TellStart(IContentStart? contentStart)
    {
        if (PlayedLecture is { } scene)
            API.SendFirebaseAnalyticsEvent(EFirebaseEvent.LectureStart, new LectureStartEventParam(
                CurrentLecturePlayId, Data.GetKidId, scene.courseCode ?? "", contentStart?.progress?.start ?? "", FirebaseUtils.ToLecturePlayModeString(scene.GetSceneDataType()), $"{ContinuousPlayMode}", SubjectFromSubCategory(scene)));
    }

    private void TellEnd(IContentCompleteData data)
    {
        if (PlayedLecture is not { } scene)
            return;
        var progress = data.progress;
        // Retries of a stage left open count only when the lecture wasn't completed: 3 in the
        // record and 2 here make a WrongCount of 5.
        var unfinished = progress.isCompleted ? 0 : Data.IncompleteStageProgressInfo?.retry ?? 0;
        // The cast keeps the fraction: 3 of 12 lectures give 0.25, and no list or an empty one
        // gives 0. In GiveUpStage a search without a match yields -1, hence 0; a first open stage
        // at index 2 yields 3.
        API.SendFirebaseAnalyticsEvent(EFirebaseEvent.LectureEnd, new LectureEndEventParam(
            CurrentLecturePlayId,
            Data.GetKidId,
            scene.courseCode ?? "",
            FirebaseUtils.ToLecturePlayModeString(scene.GetSceneDataType()),
            Data.UserInfo.level?.current?.code ?? "",
            Data.GetLectureCompletionInfos() is { Count: > 0 } lectures ? (double)lectures.Count(static lecture => lecture.IsCompleted) / lectures.Count : 0,
            progress.isCompleted ? 1 : 0,
            data.IsFirstComplete ? 1 : 0,
            progress.duration,
            $"{ContinuousPlayMode}",
            APIVersion.PostCurriculumProgressAPI,
            GiveUpStage(progress.stages),
            (long)(progress.retry + unfinished),
            SubjectFromSubCategory(scene)));
    }

    /// <summary>
    /// Doesn't ask PlayedLecture, so it is sent in any scene, with the number of the last counted
    /// play.
    /// </summary>
    private void TellChoice(EContinuousPlayMode mode, string lectureCode) => API.SendFirebaseAnalyticsEvent(
        EFirebaseEvent.ContinuousModeSelect, new ContinuousModeSelectEventParam(CurrentLecturePlayId, Data.GetKidId, lectureCode, $"{mode}"));

    /// <summary>The lecture's subject, when it was found among the parts of a subject: "Math/Shape"; else empty.</summary>
    private static string SubjectFromSubCategory(SceneDataInfo scene)
    {
        // "Math/Shape" passes; "Math" or a blank second part doesn't.
        var isPart = Data.homeDataInfo is { homeViewType: HomeViewType.HomeAllView, homeOverAllViewDataInfo.category: { } category }
            && category.Split('/') is [_, var part, ..] && !string.IsNullOrWhiteSpace(part);
        // The category only decides whether a subject is told; its name comes from the lecture
        // code.
        var subject = LectureCodeUtils.GetLectureSubject(scene.courseCode);
        return isPart && subject != ELectureSubject.None ? subject.ToString() : "";
    }

    /// <summary>The stage, counted from 1, that has no beginning or no end; 0 when all have both.</summary>
    private static int GiveUpStage(StageProgress[]? stages) =>
        stages is null ? 1 : 1 + Array.FindIndex(stages, static stage => string.IsNullOrEmpty(stage?.start) || string.IsNullOrEmpty(stage.end));
}
