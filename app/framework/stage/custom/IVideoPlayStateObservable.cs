namespace Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom.Stage;

/// <summary>A stage that tells whether its video plays.</summary>
public interface IVideoPlayStateObservable
{
    ReadOnlyReactiveProperty<EVideoPlayState> PlayState { get; }
}
