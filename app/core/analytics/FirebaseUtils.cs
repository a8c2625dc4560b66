using System.Globalization;
using Tovana.Common.Script.Manager.FirebaseAnalytics.EventParam;

namespace Tovana.Common.Script.Manager.FirebaseAnalytics;

/// <summary>Turns the details of events into texts.</summary>
public static class FirebaseUtils
{
    public static string ParamToJsonString(IAnalyticsEventParam eventParam) => Json.Write(ToParamInfos(eventParam));

    public static EventParamInfo[] ToParamInfos(IAnalyticsEventParam eventParam) =>
        [.. eventParam.GetType().GetProperties().Select(property => property.GetValue(eventParam) switch
        {
            int or long => Info(property.Name, "long", property.GetValue(eventParam)),
            float or double => Info(property.Name, "double", property.GetValue(eventParam)),
            var value => Info(property.Name, "string", value),
        })];

    private static EventParamInfo Info(string name, string type, object? value) => new(name, type, Convert.ToString(value, CultureInfo.InvariantCulture) ?? "");
}
