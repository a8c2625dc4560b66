using System.Globalization;
using System.Reflection;
using Tovana.Common.Script.Manager.FirebaseAnalytics.EventParam;

namespace Tovana.Common.Script.Manager.FirebaseAnalytics;

/// <summary>Turns the details of events into texts.</summary>
public static class FirebaseUtils
{
    /// <summary>From which list a lecture was opened.</summary>
    public static string ToLecturePlayModeString(SceneDataType sceneDataType) => sceneDataType.ToString();

    public static string ParamToJsonString(IAnalyticsEventParam eventParam) => Json.Write(ToParamInfos(eventParam));

    /// <summary>Each detail as a text with its kind. One of a kind that the statistics don't know is reported and left out.</summary>
    public static EventParamInfo[] ToParamInfos(IAnalyticsEventParam eventParam) =>
        [.. eventParam.GetType().GetProperties().Select(property => Info(property, property.GetValue(eventParam))).OfType<EventParamInfo>()];

    private static EventParamInfo? Info(PropertyInfo property, object? value)
    {
        var type = Type.GetTypeCode(property.PropertyType) switch
        {
            TypeCode.Int32 or TypeCode.Int64 when !property.PropertyType.IsEnum => "long",
            TypeCode.Single or TypeCode.Double => "double",
            TypeCode.String or TypeCode.Boolean => "string",
            _ => property.PropertyType.IsEnum ? "string" : null,
        };
        if (type is not null)
            return new EventParamInfo(property.Name, type, Convert.ToString(value, CultureInfo.InvariantCulture) ?? "");
        FWDebug.LogError($"Not Support Type - {property.PropertyType}({property.Name}) Then Ignore.");
        return null;
    }
}
